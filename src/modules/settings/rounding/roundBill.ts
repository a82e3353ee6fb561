import type { RoundingSetting } from '@/actions/ServiceFacade';
import type { Flag } from '@/state/records';
import { roundMoney, toFlag, tryParseInt } from '@/utils';

export const CENT = 0.01;

/** The service's `rounding_mode`; 0 means not chosen yet. */
export const MODES = { down: 1, automatic: 3, up: 2 } as const;
export type Mode = keyof typeof MODES;
/** In the order of the selector. */
export const ORDER: Mode[] = ['down', 'automatic', 'up'];

const toCents = (amount: number) => Math.round(amount * 100);

/** Computes in whole hundredths: in floating point, 12.35 % 0.05 is not 0. */
export function roundBill(bill: number, divider: number, mode: Mode, breakpoint: number) {
  const [billCents, step] = [toCents(bill), toCents(divider)];
  if (!billCents || !step) return { remainder: 0, total: 0 };
  const rest = billCents % step;
  const remainder = rest / 100;
  const goesUp = rest !== 0 && (mode === 'up' || (mode === 'automatic' && remainder > breakpoint));
  return { remainder, total: (billCents - rest + (goesUp ? step : 0)) / 100 };
}

/** Formats as "1.200,00"; a bill that needs no rounding stays as typed. */
export const resultText = ({ remainder, total }: ReturnType<typeof roundBill>) =>
  remainder === 0
    ? String(total)
    : total
        .toFixed(2)
        .replace('.', ',')
        .replace(/\B(?=(\d{3})+,)/g, '.');

/** Slider stops: the minimum, each tenth of the divider, and the maximum. */
export const stopsOf = (divider: number) => [
  CENT,
  ...[1, 2, 3, 4, 5, 6, 7, 8, 9].map((tenth) => roundMoney((divider / 10) * tenth)),
  roundMoney(divider - CENT),
];

export const isBreakpoint = (amount: number, divider: number) =>
  amount >= CENT && amount <= roundMoney(divider - CENT);

type RoundingValues = {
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

/** Resets the breakpoint: to half the divider in automatic mode, otherwise to its minimum. */
export const withBreakpoint = (rounding_mode: number, amount_divider: number) => ({
  rounding_mode,
  amount_divider,
  amount_breakpoint: rounding_mode === MODES.automatic ? amount_divider / 2 : CENT,
});
