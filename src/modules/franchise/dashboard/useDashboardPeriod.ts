import { useState } from 'react';
import { useToday } from '@/components/SharedComponents';
import { onDay, presetPeriodOf } from './period';

/** The chosen period, today at first. */
export function useDashboardPeriod() {
  const today = useToday();
  const [period, setPeriod] = useState(() => presetPeriodOf(1, today));
  return [onDay(today, period), setPeriod] as const;
}
