import { pinStore } from '@/services/storeScope';
import { createOverlay } from '@/state/overlays';

/** How many follow-ups of closed dialogs are waiting. `InputShield` blocks all input while there is one. */
export const pendingFollowUps = createOverlay(0);

/**
 * Runs `next` once a dialog that has just been closed has faded out. The app takes no input until then, so
 * nothing can be edited, left or pressed again between a confirmation and its request.
 */
export function afterDialog(next: () => void, delay = 450) {
  if (delay <= 0) return next();
  const inStore = pinStore();
  pendingFollowUps.show(pendingFollowUps.get() + 1);
  setTimeout(() => {
    pendingFollowUps.show(pendingFollowUps.get() - 1);
    inStore(next);
  }, delay);
}

export function closeThen(close: (() => void) | undefined, next: () => void, delay?: number) {
  close?.();
  afterDialog(next, delay);
}
