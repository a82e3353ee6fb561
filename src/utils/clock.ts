import { counted } from '@/languages';

/** The minutes since midnight of "HH:mm". */
export const minutesOf = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number);
  return hours * 60 + minutes;
};

const two = (number: number) => String(number).padStart(2, '0');

/** Adds minutes to "HH:mm", wrapping around midnight. */
export function timeAfter(time: string, minutes: number) {
  const moment = (minutesOf(time) + minutes) % (24 * 60);
  return `${two(Math.floor(moment / 60))}:${two(moment % 60)}`;
}

/** 90 is "1 hour 30 minutes", 120 is "2 hours", 0 is "0 minutes". */
export function hoursAndMinutes(total: number) {
  const [hours, minutes] = [Math.floor(total / 60), total % 60];
  if (!hours) return counted(minutes, 'minutes');
  return minutes ? `${counted(hours, 'hours')} ${counted(minutes, 'minutes')}` : counted(hours, 'hours');
}
