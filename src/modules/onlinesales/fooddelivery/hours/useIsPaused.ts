import { useSyncExternalStore } from 'react';
import type { GrabFoodStoreRecord } from '@/actions/ServiceFacade';
import { isOn } from '@/utils';
import { endOfPause } from './CountDown';

function everySecond(tell: () => void) {
  const timer = setInterval(tell, 1000);
  return () => clearInterval(timer);
}

/** Whether the store is paused. A timed pause ends by itself, without a new record. */
export const useIsPaused = ({ isPause, pause_start_date, duration_pause }: GrabFoodStoreRecord) =>
  useSyncExternalStore(
    everySecond,
    () =>
      isOn(isPause) && (!duration_pause || Date.now() < endOfPause(pause_start_date, duration_pause) * 1000),
  );
