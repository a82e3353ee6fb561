import type { GrabFoodPeriodRecord } from '@/actions/ServiceFacade';
import { mergeWeek } from './week';

const slot = (start_time: string, end_time: string) => ({ start_time, end_time });
const stored = (day: number, period_type: number, ...ids: number[]): GrabFoodPeriodRecord => ({
  day,
  fday: '',
  period_type,
  times: ids.map((time_id) => ({ time_id, fstart_time: '08:00', fend_time: '09:00' })),
});

test('the slots of an open day keep their ids, and surplus ones are deleted', () => {
  const monday = {
    day_id: 2,
    day_ids: [
      { id: 21, ...slot('08:00', '10:00') },
      { id: 23, ...slot('12:00', '14:00') },
    ],
  };
  const sunday = { day_id: 1, day_ids: [slot('09:00', '11:00')] };
  expect(mergeWeek([monday, sunday], [stored(1, 0), stored(2, 1, 21, 22, 23)], () => undefined)).toEqual({
    periods: [
      { day: 1, type: 1, days: [slot('09:00', '11:00')] },
      {
        day: 2,
        type: 1,
        days: [
          { id: 21, ...slot('08:00', '10:00') },
          { id: 23, ...slot('12:00', '14:00') },
        ],
      },
    ],
    surplus: [22],
  });
});

test('the caller decides how a closed day is sent, and a day that is not stored yet is added', () => {
  const tuesday = { day_id: 3, day_ids: [slot('08:00', '12:00')] };
  const closed = ({ day }: GrabFoodPeriodRecord) => ({ day, type: 0 as const, days: [] });
  expect(mergeWeek([tuesday], [stored(2, 1, 21)], closed).periods).toEqual([
    { day: 2, type: 0, days: [] },
    { day: 3, type: 1, days: [slot('08:00', '12:00')] },
  ]);
});
