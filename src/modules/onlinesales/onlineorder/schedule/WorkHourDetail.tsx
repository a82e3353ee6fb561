import {
  GET_ONLINE_STORE_WORK_HOUR_ACTION,
  UPDATE_ONLINE_STORE_WORK_HOUR_ACTION,
} from '@/actions/ServiceFacade';
import { useMay, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DayForm } from './DayForm';
import { savingDay } from './saveDay';

const USUAL = [{ from: '08:00', to: '09:00' }];

const saveDay = savingDay(
  UPDATE_ONLINE_STORE_WORK_HOUR_ACTION,
  'workinghours',
  () => GET_ONLINE_STORE_WORK_HOUR_ACTION(),
  USUAL,
);

export function WorkHourDetail() {
  const day = useParams('ONLINE_ORDER_NAVIGATOR', 'ONLINE_ORDER_WORK_HOUR_DETAIL_SCREEN');
  return (
    <DayForm
      day={day}
      usual={USUAL}
      maxSlots={5}
      isLocked={!useMay('online_order_working_hours')('update')}
      label={language.modOnlineOrder.activateHour}
      addTitle={language.modOnlineOrder.addWorkingHour}
      breakName={language.modOnlineOrder.break}
      save={saveDay}
    />
  );
}
