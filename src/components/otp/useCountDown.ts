import { useEffect, useState } from 'react';

/**
 * Counts down from mount, unless `starts` is false, or from the last `restart`. Uses the clock, so time in the
 * background counts too.
 */
export function useCountDown(seconds: number, starts = true) {
  const [run, setRun] = useState(starts ? 1 : 0);
  const [left, setLeft] = useState(starts ? seconds : 0);
  useEffect(() => {
    if (run === 0) return undefined;
    const end = Date.now() + seconds * 1000;
    const timer = setInterval(() => {
      const rest = Math.max(0, Math.ceil((end - Date.now()) / 1000));
      setLeft(rest);
      if (rest === 0) clearInterval(timer);
    }, 250);
    return () => clearInterval(timer);
  }, [seconds, run]);

  function restart() {
    setLeft(seconds);
    setRun(run + 1);
  }
  return [left, restart] as const;
}

/** 61 becomes "1:01". */
export const formatCountdown = (seconds: number) =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
