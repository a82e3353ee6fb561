import { pinStore } from '@/services/pinStore';
import { createOverlay } from '@/state/overlays';

/** The number of pending `afterDialog` callbacks. `InputShield` blocks all input while there are any. */
export const pendingFollowUps = createOverlay(0);

/**
 * Runs `next` once a just-closed dialog has faded out. Input is blocked until then, so the user can't edit,
 * leave or press again between a confirmation and its request.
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

/** A pause in which the user can't leave the screen or press anything. */
export const pause = (delay: number) => new Promise<void>((resolve) => afterDialog(resolve, delay));

export function closeThen(close: (() => void) | undefined, next: () => void, delay?: number) {
  close?.();
  afterDialog(next, delay);
}
