import { counted, type CountKey } from '@/languages';

/** The parts of "02:30" or "01:05:09" as numbers; missing ones are 0. */
export const splitClock = (text?: string | null, parts = 3) =>
  Array.from({ length: parts }, (_, at) => Number.parseInt(text?.split(':')[at] ?? '', 10) || 0);

export const joinClock = (parts: readonly number[]) =>
  parts.map((part) => String(part).padStart(2, '0')).join(':');

/** The minutes since midnight of "HH:mm". */
export function minutesOf(time?: string | null) {
  const [hours = 0, minutes = 0] = splitClock(time);
  return hours * 60 + minutes;
}

export const splitMinutes = (total: number) => ({ hours: Math.floor(total / 60), minutes: total % 60 });

const DAY = 24 * 60;

/** Adds minutes to "HH:mm". After midnight it starts again at "00:00". */
export function timeAfter(time: string, delay: number) {
  const { hours, minutes } = splitMinutes((minutesOf(time) + delay) % DAY);
  return joinClock([hours, minutes]);
}

type Wording = {
  /** The unit that is written even when it is zero. */
  always?: CountKey;
  format?: (count: number, unit: CountKey) => string;
};

/** "1 hour 30 minutes": the parts in the given order, without those that are zero. */
export const durationText = (
  parts: Partial<Record<CountKey, number>>,
  { always, format = counted }: Wording = {},
) =>
  (Object.entries(parts) as [CountKey, number][])
    .filter(([unit, count]) => count || unit === always)
    .map(([unit, count]) => format(count, unit))
    .join(' ');

/** 90 is "1 hour 30 minutes", 120 is "2 hours", 0 is "0 minutes". */
export const hoursAndMinutes = (total: number) => durationText(splitMinutes(total)) || counted(0, 'minutes');
