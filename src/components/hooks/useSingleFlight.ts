import { useRef, useState } from 'react';
import { withCleanup } from '@/utils/withCleanup';

/** Wraps an async action so that further calls are ignored while it runs. */
export function useSingleFlight<Args extends unknown[]>(action: (...args: Args) => unknown) {
  const [isRunning, setRunning] = useState(false);
  const running = useRef(false);
  async function run(...args: Args) {
    if (running.current) return;
    running.current = true;
    setRunning(true);
    await withCleanup(
      () => action(...args),
      () => {
        running.current = false;
        setRunning(false);
      },
    );
  }
  return [run, isRunning] as const;
}
