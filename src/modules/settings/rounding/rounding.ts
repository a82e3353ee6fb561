import type { RoundingSetting } from '@/actions/ServiceFacade';
import type { Flag } from '@/state/records';
import { roundMoney, toFlag, tryParseInt } from '@/utils';

/** The smallest amount that there is. */
export const CENT = 0.01;

/** How a bill becomes a multiple of an amount: the numbers are those of the service, 0 is not chosen yet. */
export const MODES = { down: 1, automatic: 3, up: 2 } as const;
export type Mode = keyof typeof MODES;
/** As they stand side by side. */
export const ORDER: Mode[] = ['down', 'automatic', 'up'];

/** Automatic rounding goes up from what remains above the breakpoint. */
export function roundBill(bill: number, divider: number, mode: Mode, breakpoint: number) {
  if (!bill || !divider) return { remainder: 0, total: 0 };
  const remainder = bill % divider;
  const goesUp = remainder !== 0 && (mode === 'up' || (mode === 'automatic' && remainder > breakpoint));
  return { remainder: roundMoney(remainder), total: roundMoney(bill - remainder + (goesUp ? divider : 0)) };
}

/** "1.200,00"; a bill that is a multiple already stays as it was typed. */
export const resultText = ({ remainder, total }: ReturnType<typeof roundBill>) =>
  remainder === 0
    ? String(total)
    : total
        .toFixed(2)
        .replace('.', ',')
        .replace(/\B(?=(\d{3})+,)/g, '.');

/** The breakpoints that the slider stops at: tenths of the multiple, and as little and as much as it can be. */
export const stopsOf = (divider: number) => [
  CENT,
  ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map((tenth) => roundMoney((divider / 10) * tenth)),
  roundMoney(divider - CENT),
];

export const isBreakpoint = (amount: number, divider: number) =>
  amount >= CENT && amount <= roundMoney(divider - CENT);

export type RoundingValues = {
  enable: Flag;
  rounding_mode: number;
  amount_divider: number;
  amount_breakpoint: number;
};

export const roundingValues = (stored: Partial<RoundingSetting> = {}): RoundingValues => ({
  enable: toFlag(stored.enable),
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
