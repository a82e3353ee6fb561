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
  expect(left('2026-03-10 09:30:40')).toBe('1m');
  expect(left('2026-03-09 09:30:00')).toBe('1m');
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
  const NEW = { isNew: true };
  const day = { startDate: '2026-03-10', endDate: '2026-03-10' };
  expect(startAhead({ ...day, startTime: '10:00', endTime: '12:00' }, now, NEW)).toEqual({});
  expect(startAhead({ ...day, startTime: '09:00', endTime: '12:00' }, now, NEW)).toEqual({
    startTime: '09:31',
    endTime: '12:31',
  });
  expect(startAhead({ ...day, startTime: '08:00', endTime: '23:00' }, now, NEW).endTime).toBe('23:59');
  const stored = { ...day, startTime: '07:00', endTime: '12:00' };
  expect(startAhead(stored, now, { isNew: false })).toEqual({ startTime: '09:31' });
  const running = { startDate: '2026-03-01', startTime: '08:00', endDate: '2026-03-20', endTime: '22:00' };
  expect(startAhead(running, now, NEW)).toEqual({ startTime: '09:31' });
  expect(startAhead(running, newDate('2026-03-01 23:59:30'), NEW)).toEqual({
    startDate: '2026-03-02',
    startTime: '00:00',
  });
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
