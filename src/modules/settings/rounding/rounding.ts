import type { RoundingRecord } from '@/actions/ServiceFacade';
import type { Flag } from '@/state/records';
import { isOn, tryParseInt } from '@/utils';

/** The smallest amount that there is. */
export const CENT = 0.01;

/** How a bill becomes a multiple of an amount: the numbers are those of the service, 0 is not chosen yet. */
export const MODES = { down: 1, automatic: 3, up: 2 } as const;
export type Mode = keyof typeof MODES;
/** As they stand side by side. */
export const ORDER: Mode[] = ['down', 'automatic', 'up'];

const toCents = (amount: number) => Math.round(amount * 100) / 100;

/** Automatic rounding goes up from what remains above the breakpoint. */
export function roundBill(bill: number, divider: number, mode: Mode, breakpoint: number) {
  if (!bill || !divider) return { remainder: 0, total: 0 };
  const remainder = bill % divider;
  const goesUp = remainder !== 0 && (mode === 'up' || (mode === 'automatic' && remainder > breakpoint));
  return { remainder: toCents(remainder), total: toCents(bill - remainder + (goesUp ? divider : 0)) };
}

/** The breakpoints that the slider stops at: tenths of the multiple, and as little and as much as it can be. */
export const stopsOf = (divider: number) => [
  CENT,
  ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map((tenth) => toCents((divider / 10) * tenth)),
  toCents(divider - CENT),
];

export const isBreakpoint = (amount: number, divider: number) =>
  amount >= CENT && amount <= toCents(divider - CENT);

export type RoundingValues = {
  enable: Flag;
  rounding_mode: number;
  amount_divider: number;
  amount_breakpoint: number;
};

export const roundingValues = (stored: Partial<RoundingRecord> = {}): RoundingValues => ({
  enable: isOn(stored.enable) ? 1 : 0,
  rounding_mode: tryParseInt(stored.rounding_mode),
  amount_divider: Number(stored.amount_divider) || 0,
  amount_breakpoint: Number(stored.amount_breakpoint) || CENT,
});

/** Another mode or multiple starts again in the middle; the other modes have no breakpoint of their own. */
export const withBreakpoint = (rounding_mode: number, amount_divider: number) => ({
  rounding_mode,
  amount_divider,
  amount_breakpoint: rounding_mode === MODES.automatic ? amount_divider / 2 : CENT,
});
