import { UPDATE_ONLINE_STORE_WORK_HOUR_ACTION } from '@/actions/ServiceFacade';
import { useMay, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { DayForm } from './DayForm';

export function WorkHourDetail() {
  const day = useParams('ONLINE_ORDER_NAVIGATOR', 'ONLINE_ORDER_WORK_HOUR_DETAIL_SCREEN');
  return (
    <DayForm
      day={day}
      reload={day.reload}
      usual={{ from: '08:00', to: '09:00' }}
      maxSlots={5}
      isLocked={!useMay('online_order_working_hours')('update')}
      label={language.modOnlineOrder.activateHour}
      addTitle={language.modOnlineOrder.addWorkingHour}
      breakName={language.modOnlineOrder.break}
      onSave={(changed) => UPDATE_ONLINE_STORE_WORK_HOUR_ACTION({ workinghours: [changed] })}
    />
  );
}
