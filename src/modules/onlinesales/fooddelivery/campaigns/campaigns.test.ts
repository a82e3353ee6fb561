import type { GrabFoodCampaignRecord, GrabFoodItemRecord } from '@/actions/ServiceFacade';
import { newDate } from '@/utils';
import { campaignBody, campaignValues, startAhead } from './campaignForm';
import { priceWith } from './prices';
import { dateSpanText, timeLeft } from './spans';

const now = newDate('2026-03-10 09:30:00');

test('the time left, in its largest unit', () => {
  const left = (until: string) => timeLeft(newDate(until), now);
  expect(left('2026-04-24 09:30:00')).toBe('2 mo');
  expect(left('2026-04-10 10:00:00')).toBe('31 d');
  expect(left('2026-03-10 14:50:00')).toBe('5 h');
  expect(left('2026-03-10 09:42:10')).toBe('12 m');
  expect(left('2026-03-10 09:30:40')).toBe('1 m');
  expect(left('2026-03-09 09:30:00')).toBe('1 m');
});

test('a duration is formatted in its two largest units', () => {
  const span = (to: string) => dateSpanText(now, newDate(to));
  expect(span('2026-04-13 09:30:00')).toMatch(/^1 \D+ 3 \D+$/);
  expect(span('2026-05-10 20:00:00')).toMatch(/^2 \D+$/);
  expect(span('2026-03-12 11:45:00')).toMatch(/^2 \D+ 2 \D+$/);
  expect(span('2026-03-10 10:45:00')).toMatch(/^1 \D+ 15 \D+$/);
  expect(span('2026-03-10 09:31:00')).toMatch(/^1 \D+$/);
});

test('a start that has passed becomes the next minute', () => {
  const saved = (start: string, end: string, at: Date, isNew = true) => {
    const [startDate = '', startTime = ''] = start.split(' ');
    const [endDate = '', endTime = ''] = end.split(' ');
    const span = { startDate, startTime, endDate, endTime };
    const sent = { ...span, ...startAhead(span, at, { isNew }) };
    return [`${sent.startDate} ${sent.startTime}`, `${sent.endDate} ${sent.endTime}`];
  };
  const day = (time: string) => `2026-03-10 ${time}`;
  expect(saved(day('10:00'), day('12:00'), now)).toEqual([day('10:00'), day('12:00')]);
  expect(saved(day('09:00'), day('12:00'), now)).toEqual([day('09:31'), day('12:31')]);
  expect(saved(day('08:00'), day('23:00'), now)).toEqual([day('09:31'), day('23:59')]);
  expect(saved(day('07:00'), day('12:00'), now, false)).toEqual([day('09:31'), day('12:00')]);

  const running = ['2026-03-01 08:00', '2026-03-20 22:00'] as const;
  expect(saved(...running, now, false)).toEqual(['2026-03-01 09:31', running[1]]);
  const lastMinute = newDate('2026-03-01 23:59:30');
  expect(saved(...running, lastMinute, false)).toEqual(['2026-03-02 00:00', running[1]]);

  const afterMidnight = newDate('2026-03-11 00:05:00');
  expect(saved(day('23:50'), '2026-03-17 23:59', afterMidnight)).toEqual([
    '2026-03-11 00:06',
    '2026-03-17 23:59',
  ]);
  expect(saved(day('23:50'), day('23:59'), afterMidnight)).toEqual(['2026-03-11 00:06', '2026-03-11 00:15']);
});

test('what an item costs with a campaign', () => {
  const item = { alias_price: '25000.00' } as GrabFoodItemRecord;
  const reduced = (disc_type: 1 | 2 | 3 | 4, disc_value: string, disc_cap = '0') =>
    priceWith({ disc_type, disc_value, disc_cap }, item).reduced;
  expect(reduced(1, '5000')).toBe(20000);
  expect(reduced(1, '30000')).toBe(0);
  expect(reduced(1, '0')).toBeUndefined();
  expect(reduced(2, '20')).toBe(20000);
  expect(reduced(2, '20', '3000')).toBe(22000);
  expect(reduced(3, '8000')).toBeUndefined();
  const coffee = { alias_price: '4.90' } as GrabFoodItemRecord;
  expect(priceWith({ disc_type: 2, disc_value: '10.00', disc_cap: '0' }, coffee)).toEqual({
    price: 4.9,
    reduced: 4.41,
  });
});

test('a stored campaign goes back with its cents', () => {
  const campaign = {
    disc_scope_items: [] as GrabFoodItemRecord[],
    start_time: '2026-03-11 08:00:00',
    end_time: '2026-03-12 08:00:00',
    disc_value: '0.40',
    disc_cap: '4.40',
    min_order_amount: '9.90',
  } as GrabFoodCampaignRecord;
  expect(campaignBody(campaignValues(1, campaign, now), 1)).toMatchObject({
    disc_value: '0.4',
    disc_cap: '4.4',
    min_order_amount: '9.9',
  });
});
