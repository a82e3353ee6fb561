import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { newDate } from '@/utils';

type Left = { hour: number; minute: number; second: number };

type Props = {
  start_time?: string | null;
  lengthCounterType?: string | null;
  render: (left: Left) => ReactNode;
  /** Called each second, and at the end once with zeros. */
  onCount?: (left: Left) => void;
};

const HOUR = 60 * 60;
const SECONDS: Record<string, number> = { '30min': HOUR / 2, '1h': HOUR, '24h': 24 * HOUR };
const inSeconds = (time: number) => Math.floor(time / 1000);

/** `start` comes without its time zone, which may be some hours away from the phone's. */
function secondsLeft(start?: string | null, length?: string | null) {
  const whole = SECONDS[length ?? ''] ?? 0;
  const since = inSeconds(Date.now()) - inSeconds(newDate(start).getTime());
  if (since >= 0 && since < whole) return whole - since;
  // The clocks may also differ by some seconds.
  const hoursAway = Math.floor((since + 60) / HOUR);
  return Math.min(whole, Math.max(0, whole - (since - hoursAway * HOUR)));
}

const inParts = (seconds: number): Left => ({
  hour: Math.floor(seconds / HOUR),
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
    function tick() {
      const seconds = Math.max(0, end - inSeconds(Date.now()));
      count(seconds);
      if (seconds) timer = setTimeout(tick, 1000);
    }
    let timer = setTimeout(tick, 1000);
    return () => clearTimeout(timer);
  }, [start_time, lengthCounterType]);
  return render(inParts(left));
}
