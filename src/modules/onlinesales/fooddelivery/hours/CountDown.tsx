import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { newDate } from '@/utils';

type Left = { hour: number; minute: number; second: number };

type Props = {
  start_time?: string | null;
  lengthCounterType?: string | null;
  render: (left: Left) => ReactNode;
  /** Called each second, at last with zeros. */
  onCount?: (left: Left) => void;
};

const SECONDS: Record<string, number> = { '30min': 30 * 60, '1h': 60 * 60, '24h': 24 * 60 * 60 };
const inSeconds = (time: number) => Math.floor(time / 1000);

/**
 * The seconds that are left. `start` comes without its time zone: if it can't be right by the phone's clock, the whole
 * length is left.
 */
function secondsLeft(start?: string | null, length?: string | null) {
  const whole = SECONDS[length ?? ''] ?? 0;
  const since = inSeconds(Date.now()) - inSeconds(newDate(start).getTime());
  return since >= 0 && since < whole ? whole - since : whole;
}

const inParts = (seconds: number): Left => ({
  hour: Math.floor(seconds / 3600),
  minute: Math.floor(seconds / 60) % 60,
  second: seconds % 60,
});

/** Counts down each second from `start_time` plus the given length, and stops at zero. */
export function CountDown({ start_time, lengthCounterType, render, onCount }: Props) {
  const [left, setLeft] = useState(() => secondsLeft(start_time, lengthCounterType));
  const count = useEffectEvent((seconds: number) => {
    setLeft(seconds);
    onCount?.(inParts(seconds));
  });
  useEffect(() => {
    const end = inSeconds(Date.now()) + secondsLeft(start_time, lengthCounterType);
    const timer = setInterval(() => {
      const seconds = Math.max(0, end - inSeconds(Date.now()));
      if (seconds === 0) clearInterval(timer);
      count(seconds);
    }, 1000);
    return () => clearInterval(timer);
  }, [start_time, lengthCounterType]);
  return render(inParts(left));
}
