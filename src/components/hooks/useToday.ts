import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { addDays, formatWithLocale, newDate } from '@/utils/dates';

const untilMidnight = () => newDate(formatWithLocale(addDays(newDate(), 1))).getTime() - Date.now();
const MINUTE = 60_000;
const untilMinute = () => MINUTE - (Date.now() % MINUTE);

/** Timers rest while the app is in the background, so coming back to the front counts too. */
const watching = (untilNext: () => number) => (onChange: () => void) => {
  function check() {
    clearTimeout(timer);
    timer = setTimeout(check, untilNext());
    onChange();
  }
  let timer = setTimeout(check, untilNext());
  const front = AppState.addEventListener('change', check);
  return () => {
    clearTimeout(timer);
    front.remove();
  };
};

const watchDay = watching(untilMidnight);
const today = () => formatWithLocale();

/**
 * Today's date as the service writes it. Renders again when a new day has come. In a draft, start without a date and show
 * `date || today`: a chosen day that is the record's own would count as untouched, and move on.
 */
export const useToday = () => useSyncExternalStore(watchDay, today, today);

const watchMinute = watching(untilMinute);
const now = () => formatWithLocale(newDate(), 'yyyy-MM-dd HH:mm');

/** The date and time to the minute. Renders again with each new one. */
export const useNow = () => useSyncExternalStore(watchMinute, now, now);
