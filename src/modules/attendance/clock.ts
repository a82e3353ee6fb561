import type { ShiftRecord } from '@/actions/ServiceFacade';
import { durationText, minutesOf, splitMinutes } from '@/utils';

/** An end before the start is on the next day. */
export function clockSpan(start: string, end: string) {
  const DAY = 24 * 60;
  return splitMinutes((minutesOf(end) - minutesOf(start) + DAY) % DAY);
}

/** "8 hours 30 minutes"; empty for a zero duration. */
export function clockSpanText(start?: string | null, end?: string | null) {
  return start && end ? durationText(clockSpan(start, end)) : '';
}

/** "1h 15m" */
export function formatMinutesShort(total: number) {
  return durationText(splitMinutes(Math.max(0, total)), { format: (count, unit) => `${count}${unit[0]}` });
}

/** "07:00 - 15:00" */
export const shiftHours = ({ start_time, end_time }: Partial<ShiftRecord>) =>
  start_time ? [start_time, end_time].filter(Boolean).join(' - ') : '';

/** "Morning, 07:00 - 15:00" */
export const shiftText = (shift: ShiftRecord) =>
  shift.start_time && shift.end_time ? `${shift.name}, ${shiftHours(shift)}` : shift.name;
