import { UPDATE_ONLINE_STORE_DELIVERY_HOURS_ACTION } from '@/actions/ServiceFacade';
import { useMay, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DayForm } from '../schedule/DayForm';

export function OnlineOrderDeliveryHoursDetail() {
  const day = useParams('ONLINE_ORDER_NAVIGATOR', 'ONLINE_ORDER_DELIVERY_HOURS_DETAIL_SCREEN');
  return (
    <DayForm
      day={day}
      reload={day.reload}
      usual={{ from: '09:00' }}
      isLocked={!useMay('online_order_delivery')('update')}
      label={language.modOnlineOrder.enableDelivHour}
      addTitle={language.modOnlineOrder.addMore}
      onSave={(changed) => UPDATE_ONLINE_STORE_DELIVERY_HOURS_ACTION({ delivery: [changed] })}
    />
  );
}
