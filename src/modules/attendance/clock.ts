import type { ShiftRecord } from '@/actions/ServiceFacade';
import { counted } from '@/languages';

/** An end before the start is on the next day. */
export function clockSpan(start: string, end: string) {
  const [fromHours = 0, fromMinutes = 0] = start.split(':').map(Number);
  const [toHours = 0, toMinutes = 0] = end.split(':').map(Number);
  const DAY = 24 * 60;
  const span = (toHours * 60 + toMinutes - fromHours * 60 - fromMinutes + DAY) % DAY;
  return { hours: Math.floor(span / 60), minutes: span % 60 };
}

/** "8 hours 30 minutes"; empty for a zero duration. */
export function spanText(start?: string | null, end?: string | null) {
  if (!start || !end) return '';
  const { hours, minutes } = clockSpan(start, end);
  return [hours > 0 && counted(hours, 'hours'), minutes > 0 && counted(minutes, 'minutes')]
    .filter(Boolean)
    .join(' ');
}

/** "1h 15m" */
export function formatMinutesShort(total: number) {
  const [hours, minutes] = [Math.floor(total / 60), total % 60];
  return [hours > 0 && `${hours}h`, minutes > 0 && `${minutes}m`].filter(Boolean).join(' ');
}

/** "07:00 - 15:00" */
export const shiftHours = ({ start_time, end_time }: Partial<ShiftRecord>) =>
  start_time ? [start_time, end_time].filter(Boolean).join(' - ') : '';

/** "Morning, 07:00 - 15:00" */
export const shiftText = (shift: ShiftRecord) =>
  shift.start_time && shift.end_time ? `${shift.name}, ${shiftHours(shift)}` : shift.name;
