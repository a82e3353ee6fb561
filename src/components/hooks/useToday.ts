import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';
import { addDays, formatWithLocale, newDate } from '@/utils/dates';

const untilMidnight = () => newDate(formatWithLocale(addDays(newDate(), 1))).getTime() - Date.now();

/** Timers rest while the app is in the background, so coming back to the front counts too. */
function watchDay(onChange: () => void) {
  function check() {
    clearTimeout(timer);
    timer = setTimeout(check, untilMidnight());
    onChange();
  }
  let timer = setTimeout(check, untilMidnight());
  const front = AppState.addEventListener('change', check);
  return () => {
    clearTimeout(timer);
    front.remove();
  };
}

const today = () => formatWithLocale();

/** Today's date as the service writes it. Renders again when a new day has come. */
export const useToday = () => useSyncExternalStore(watchDay, today, today);
