import { useRef } from 'react';

const PAUSE = 1500;

/** A save that waits until the user has paused, as more changes may follow. It goes out even if the page is left. */
export function useLateSave() {
  const waiting = useRef<{ timer: ReturnType<typeof setTimeout>; save: () => unknown }>(undefined);
  function drop() {
    clearTimeout(waiting.current?.timer);
    waiting.current = undefined;
  }
  async function settle() {
    const save = waiting.current?.save;
    drop();
    await save?.();
  }
  return {
    /** In place of whatever waits already. */
    put(save: () => unknown) {
      drop();
      waiting.current = { save, timer: setTimeout(() => void settle(), PAUSE) };
    },
    drop,
    /** Saves now what waits, for a step that depends on it. */
    settle,
  };
}
