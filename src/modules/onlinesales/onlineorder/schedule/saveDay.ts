import type { DayBody, DeliveryTime, OnlineOrderDayRecord, TimeWindow } from '@/actions/ServiceFacade';
import { readPart, type Prepared, type ReadResult } from '@/services/factories';
import { update, type Edits } from '@/services/update';
import type { Id } from '@/state/records';
import { sameId } from '@/utils';
import { isOpenDay, scheduleDay, slotsOf, type Slot } from './times';

type Day = OnlineOrderDayRecord<DeliveryTime | TimeWindow>;

/** `usual` is the first slot of a day that has none. */
export const dayValues = ({ enabled, times }: Day, usual: readonly Slot[] = []) => ({
  isEnabled: isOpenDay({ enabled }),
  slots: times?.length ? slotsOf(times) : [...usual],
});

export type SaveDay = (
  edits: Edits<ReturnType<typeof dayValues>>,
  day: { id: Id },
) => Promise<{ status: boolean }>;

/** Makes the save of one day of a weekly schedule, which the request calls `name`. */
export const savingDay = <Name extends string>(
  action: (body: Prepared<Record<Name, DayBody[]>>) => Promise<{ status: boolean }>,
  name: Name,
  read: () => Promise<ReadResult<Day[]>>,
  usual?: readonly Slot[],
): SaveDay =>
  update(action, {
    read: ({ id }: { id: Id }) => readPart(read(), (week) => week.find(({ day_id }) => sameId(day_id, id))),
    values: (day) => dayValues(day, usual),
    body: ({ isEnabled, slots }, { day_id }) =>
      ({ [name]: [scheduleDay(day_id, isEnabled, slots)] }) as Record<Name, DayBody[]>,
  });
