import { AppState } from 'react-native';
import { watchConnection } from '@/platform/connectivity';
import { createState } from '@/utils/createState';

/** The network wakes up later than the app. */
const AWAKE = 1000;

const resumed = createState(0);

/** Tells when the app or its connection has come back. What is on the screen may have changed meanwhile. */
export const subscribeToResume = resumed.subscribe;
/** When it did so last, in milliseconds. */
export const resumedAt = resumed.get;

export function watchResume() {
  let timer: ReturnType<typeof setTimeout>;
  let isActive = true;
  let isConnected = true;
  function note() {
    clearTimeout(timer);
    if (isActive && isConnected) timer = setTimeout(() => resumed.set(Date.now()), AWAKE);
  }
  AppState.addEventListener('change', (state) => {
    isActive = state === 'active';
    note();
  });
  watchConnection((connected) => {
    // Phones also report each change between two kinds of connection.
    if (connected === isConnected) return;
    isConnected = connected;
    note();
  });
}
