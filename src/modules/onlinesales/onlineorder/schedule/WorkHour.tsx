import {
  GET_ONLINE_STORE_CLOSING_DATE_ACTION,
  GET_ONLINE_STORE_WORK_HOUR_ACTION,
  type OnlineOrderCloseDateRecord,
  type OnlineOrderDayRecord,
  type TimeWindow,
} from '@/actions/ServiceFacade';
import { IMG_NO_CLOSE_DATE } from '@/assets/empty';
import { Icon, Page, Row, useMay, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY5 } from '@/theme';
import { RecordRows } from '../../shared/RecordRows';
import { DayRow } from './DayRow';

export function WorkHour() {
  const { modOnlineOrder } = language;
  const mayChange = useMay('online_order_working_hours')('update');
  const week = useRecord<OnlineOrderDayRecord<TimeWindow>[]>(GET_ONLINE_STORE_WORK_HOUR_ACTION, {
    onFocus: true,
  });
  const closeDates = useRecord<OnlineOrderCloseDateRecord[]>(
    () => GET_ONLINE_STORE_CLOSING_DATE_ACTION({ per_page: 1000, page: 1 }),
    { onFocus: true },
  );

  const addDate = () =>
    NavigationService.navigate('ONLINE_ORDER_NAVIGATOR', {
      screen: 'ONLINE_ORDER_CLOSE_DATE_FORM_SCREEN',
      params: { title: modOnlineOrder.addCloseDate },
    });

  return (
    <Page onRefresh={() => Promise.all([week.reload(), closeDates.reload()])}>
      <RecordRows title={modOnlineOrder.workingHour} record={week}>
        {(day) => (
          <DayRow
            key={day.day_id}
            day={day}
            onPress={() =>
              NavigationService.navigate('ONLINE_ORDER_NAVIGATOR', {
                screen: 'ONLINE_ORDER_WORK_HOUR_DETAIL_SCREEN',
                params: { ...day, title: day.day_name },
              })
            }
          />
        )}
      </RecordRows>
      <RecordRows
        title={modOnlineOrder.closeDate}
        record={closeDates}
        after={[week]}
        subtitle={modOnlineOrder.closeDateDesc}
        onAdd={mayChange ? addDate : undefined}
        addLabel="modOnlineOrder.addCloseDate"
        empty={modOnlineOrder.noCloseDate}
        emptyPicture={IMG_NO_CLOSE_DATE}
      >
        {(date) => (
          <Row
            key={date.id}
            title={`${date.fstart_date} - ${date.fend_date}`}
            subtitle={date.notes}
            right={<Icon name="chevron-right" color={GRAY5} />}
            onPress={() =>
              NavigationService.navigate('ONLINE_ORDER_NAVIGATOR', {
                screen: 'ONLINE_ORDER_CLOSE_DATE_DETAIL_SCREEN',
                params: { ...date, title: modOnlineOrder.editCloseDate },
              })
            }
          />
        )}
      </RecordRows>
    </Page>
  );
}
