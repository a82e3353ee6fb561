import { useEffect, useEffectEvent, useRef } from 'react';
import { markRequests } from '@/services/pinStore';
import { useOnBackground } from './useOnBackground';

type Pending = { send: () => unknown; timer?: ReturnType<typeof setTimeout> };

/**
 * A debounced save, pinned to the store in which it was made. It is sent after `delay`, on `settle`, on
 * unmount, or when the app goes to the background, whichever comes first; without a delay no timer runs.
 * It shows no loading overlay.
 */
export function useDebouncedSave(delay?: number) {
  const pending = useRef<Pending>(undefined);

  function drop() {
    clearTimeout(pending.current?.timer);
    pending.current = undefined;
  }

  async function settle() {
    const send = pending.current?.send;
    drop();
    await send?.();
  }

  /** Replaces the pending save. */
  function put(save: () => unknown) {
    drop();
    const inStore = markRequests({ withoutOverlay: true });
    const timer = delay === undefined ? undefined : setTimeout(() => void settle(), delay);
    pending.current = { send: () => inStore(save), timer };
  }

  const onUnmount = useEffectEvent(settle);
  useEffect(() => () => void onUnmount(), []);
  useOnBackground(settle);

  return { put, drop, settle };
}
