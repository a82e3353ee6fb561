import { system } from '@/platform/system';

/** Milliseconds until a press lifts a row of a sortable list, as long as a phone's own long press. */
export const LIFT_AFTER = 400;

/** For what can be pressed in such a row: a press that lifts it doesn't open it as well. */
export const liftable = {
  onLongPress: () => undefined,
  // `Pressable` adds 50 in the browser.
  delayLongPress: system === 'web' ? LIFT_AFTER - 50 : LIFT_AFTER,
};
