import {
  GET_ONLINE_STORE_DELIVERY_TIMES_ACTION,
  UPDATE_ONLINE_STORE_DELIVERY_HOURS_ACTION,
} from '@/actions/ServiceFacade';
import { useMay, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DayForm } from '../schedule/DayForm';
import { savingDay } from '../schedule/saveDay';

const USUAL = [{ from: '09:00' }];

const saveDay = savingDay(
  UPDATE_ONLINE_STORE_DELIVERY_HOURS_ACTION,
  'delivery',
  () => GET_ONLINE_STORE_DELIVERY_TIMES_ACTION(),
  USUAL,
);

export function OnlineOrderDeliveryHoursDetail() {
  const day = useParams('ONLINE_ORDER_NAVIGATOR', 'ONLINE_ORDER_DELIVERY_HOURS_DETAIL_SCREEN');
  return (
    <DayForm
      day={day}
      usual={USUAL}
      isLocked={!useMay('online_order_delivery')('update')}
      label={language.modOnlineOrder.enableDelivHour}
      save={saveDay}
    />
  );
}
