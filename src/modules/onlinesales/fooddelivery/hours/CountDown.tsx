import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { newDate } from '@/utils';

type Left = { hour: number; minute: number; second: number };

type Props = {
  start_time?: string | null;
  lengthCounterType?: string | null;
  render: (left: Left) => ReactNode;
  onCount?: (left: Left) => void;
};

const SECONDS: Record<string, number> = { '30min': 30 * 60, '1h': 60 * 60, '24h': 24 * 60 * 60 };
const inSeconds = (time: number) => Math.floor(time / 1000);

/** When a timed pause ends, in seconds. */
export const endOfPause = (start?: string | null, length?: string | null) =>
  inSeconds(newDate(start).getTime()) + (SECONDS[length ?? ''] ?? 0);

/** Negative once `end` has passed. */
const secondsTo = (end: number) => end - inSeconds(Date.now());

const inParts = (seconds: number): Left => ({
  hour: Math.floor(seconds / 3600),
  minute: Math.floor(seconds / 60) % 60,
  second: seconds % 60,
});

/** Counts down each second from `start_time` plus the given length, and stops at zero. */
export function CountDown({ start_time, lengthCounterType, render, onCount }: Props) {
  const end = endOfPause(start_time, lengthCounterType);
  const [left, setLeft] = useState(() => inParts(Math.max(0, secondsTo(end))));
  const count = useEffectEvent((seconds: number) => {
    setLeft(inParts(seconds));
    onCount?.(inParts(seconds));
  });
  useEffect(() => {
    const timer = setInterval(() => {
      const seconds = secondsTo(end);
      if (seconds < 0) clearInterval(timer);
      else count(seconds);
    }, 1000);
    return () => clearInterval(timer);
  }, [end]);
  return render(left);
}
