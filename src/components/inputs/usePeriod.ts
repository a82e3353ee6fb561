import { useState } from 'react';
import { useToday } from '../hooks/useToday';
import { periodOf, type DateRangeValue, type Period, type PeriodChoice } from './periods';

type Held<Range extends Period> = {
  range: Range;
  /** What a filter keeps instead of the dates; `periodOf` turns it into them. */
  choice: PeriodChoice;
  reset: () => void;
  /** Spread over the `InputDateRange`. */
  field: {
    range: Range;
    filter: number | undefined;
    disableAll: boolean;
    onChange: (range: Period, choice: PeriodChoice) => void;
  };
};

/**
 * The period of a list or report, starting as a preset. A preset's dates follow the day; dates that were picked
 * by hand or moved with the arrows stay.
 */
export function usePeriod(preset: number): Held<DateRangeValue>;
export function usePeriod(preset: number, options: { hasAll: true }): Held<Period>;
export function usePeriod(preset: number, { hasAll = false } = {}): Held<Period> {
  const today = useToday();
  const [choice, setChoice] = useState<PeriodChoice>(preset);
  const range = periodOf(choice, today);
  return {
    range,
    choice,
    reset: () => setChoice(preset),
    field: {
      range,
      filter: typeof choice === 'number' ? choice : undefined,
      disableAll: !hasAll,
      onChange: (_range, next) => setChoice(next),
    },
  };
}
