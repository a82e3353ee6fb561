import type { GrabFoodSectionRecord } from '@/actions/ServiceFacade';
import { offeredSection, shownDay } from './section';

const section = (name: string, hours: Record<number, [string, string] | null>): GrabFoodSectionRecord => ({
  id: name,
  name,
  categories: [],
  days_available: Object.entries(hours).map(([day, window]) => ({
    day_id: Number(day),
    day_name: day,
    times: window && [{ id: 1, fstart_time: window[0], fend_time: window[1] }],
  })),
});

const breakfast = section('breakfast', { 2: ['08:00', '11:00'] });
const brunch = section('brunch', { 2: ['10:00', '14:00'], 7: ['10:00', '14:00'] });
const empty = section('empty', { 2: null });

it.each([
  ['the one that covers now', [breakfast, brunch], 2, '08:30', 'breakfast'],
  ['of several the later one', [breakfast, brunch], 2, '10:30', 'brunch'],
  ['at the very first minute the last one of the day', [breakfast, empty], 2, '08:00', 'empty'],
  ['without any today the first', [breakfast, brunch], 4, '10:30', 'breakfast'],
])('shows %s', (_case, sections, day, time, name) => {
  expect(offeredSection(sections, { day, time })?.name).toBe(name);
});

it('shows the hours of today, or of the first day of the week', () => {
  expect(shownDay(brunch, { day: 7, time: '12:00' })?.day_id).toBe(7);
  expect(shownDay(brunch, { day: 4, time: '12:00' })?.day_id).toBe(2);
});
