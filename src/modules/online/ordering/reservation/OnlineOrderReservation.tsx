/*
 * Shows the rules for reservations and the days on which they are taken, and lets those with the
 * `update` right change them. Both are read into one record, so they load, fail and refresh as
 * one. `open` decides which dialog stands over the page. A changed day is sent by `saveDay` and
 * read back from the service, while changed rules are put straight into the record.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import {
  GET_ONLINE_STORE_RESERVATION_ACTION,
  GET_ONLINE_STORE_RESERVATION_TIMES_ACTION,
  UPDATE_ONLINE_STORE_RESERVATION_TIMES_ACTION,
  type OnlineOrderDayRecord,
  type RootState,
  type TimeWindow,
} from '@/actions/ServiceFacade';
import {
  CheckBox,
  Fact,
  Icon,
  Modal,
  Page,
  RowGroup,
  Section,
  useMay,
  useOnce,
  useRecord,
} from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import { PRIMARY_COLOR } from '@/theme';
import { together, toMoney } from '@/utils';
import { DayRow } from '../schedule/DayRow';
import { dayOf, isOpen, slotsOf, type Slot } from '../schedule/times';
import { DayTimes } from './DayTimes';
import { ReservationRules } from './ReservationRules';
import { advanceText, limitText, termsOf } from './rules';

type Day = OnlineOrderDayRecord<TimeWindow>;

/**
 * The keys given here are the ones that `record.data` is taken apart by below.
 */
const readAll = () =>
  together({
    rules: GET_ONLINE_STORE_RESERVATION_ACTION(),
    days: GET_ONLINE_STORE_RESERVATION_TIMES_ACTION(),
  });

/** What holds for a reservation, and when the store takes one. */
export function OnlineOrderReservation() {
  const { modOnlineOrder, ordering } = language;
  const currency = useSelector((state: RootState) => state.auth.store.currency_id) ?? '';
  // Without this right the edit icon, the check boxes and the pencils of the rows are gone. A day
  // can still be opened, but its dialog is locked.
  const mayChange = useMay('online_order_reservation')('update');
  const record = useRecord(readAll);
  const [refresh, isRefreshing] = useOnce(record.reload);
  // One state serves both dialogs, so they can't be open together: `'rules'` for the rules, a day
  // for its times, undefined for none.
  const [open, setOpen] = useState<Day | 'rules'>();
  const close = () => setOpen(undefined);
  // Until the first read is in, `rules` is undefined, which hides their section, and the days are
  // an empty list.
  const { rules, days = [] } = record.data ?? {};

  // The check box passes a new `isEnabled` with the day's stored slots; the dialog passes new
  // slots with the stored state. Each therefore changes one half and sends the other along
  // unchanged, as the service gets the day with both.
  async function saveDay(day: Day, isEnabled: boolean, slots: Slot[]) {
    // The request takes a list, here with the changed day alone.
    const reservation = [dayOf(day.day_id, isEnabled, slots)];
    const result = await UPDATE_ONLINE_STORE_RESERVATION_TIMES_ACTION({ reservation });
    // Awaited before the result is returned, so whoever waits for `saveDay` continues with the
    // days already read again. After a refusal the record stays as it was.
    if (result.status) await record.reload();
    return result;
  }

  return (
    <Page record={record} isRefreshing={isRefreshing} onRefresh={refresh}>
      {rules && (
        <Section
          title={modOnlineOrder.reservation}
          action={
            mayChange && (
              <Icon name="edit-2" color={PRIMARY_COLOR} label="edit" onPress={() => setOpen('rules')} />
            )
          }
        >
          <Fact label={ordering.minimumOrder} value={toMoney(rules.minimum_order_amount, 2, currency)} />
          <Fact label={ordering.guests} value={`${rules.max_visitors}`} />
          <Fact label={ordering.bookingLimit} value={limitText(rules) || '-'} />
          <Fact label={ordering.stay} value={counted(rules.expected_duration_reservation, 'minutes')} />
          <Fact label={ordering.payAhead} value={[termsOf(rules), advanceText(rules, currency)]} />
        </Section>
      )}
      <RowGroup title={ordering.reservationTimes} items={days}>
        {(day) => (
          <DayRow
            key={day.day_id}
            day={day}
            icon={mayChange ? 'edit-2' : undefined}
            left={
              mayChange && (
                <CheckBox
                  isHeld
                  aria-label={day.day_name}
                  value={isOpen(day)}
                  onChange={(on) => void saveDay(day, on, slotsOf(day.times))}
                />
              )
            }
            onPress={() => setOpen(day)}
          />
        )}
      </RowGroup>
      <Modal isVisible={open !== undefined} onClose={close} backdropOpacity={0.4}>
        {open === 'rules' && rules && (
          <ReservationRules
            stored={rules}
            currency={currency}
            onSaved={(saved) => record.replace({ rules: saved, days })}
            onClose={close}
          />
        )}
        {open && open !== 'rules' && (
          <DayTimes
            day={open}
            isLocked={!mayChange}
            onSave={(slots) => saveDay(open, isOpen(open), slots)}
            onClose={close}
          />
        )}
      </Modal>
    </Page>
  );
}
