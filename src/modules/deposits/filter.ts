/*
 * Holds the starting values of the deposit filter, turns a filter into query conditions and checks
 * its two ranges. filterQuery does not validate: a lower bound alone would send an upper bound of
 * 0, so a filter has to pass rangeErrors first. rangeErrorText then joins the errors found into
 * one text, a line for each.
 */
import type { ListQuery } from '@/services/endpoint';
import { language } from '@/languages';

/** A bound of 0 means no limit. */
export const usualFilter = {
  no_expiry: 0,
  minUpToDays: 0,
  maxUpToDays: 0,
  show_in_pos: 1,
  is_active: 1,
  minPayAmount: 0,
  maxPayAmount: 0,
};

export type DepositFilter = typeof usualFilter;

/** Each condition has a fixed index in the query, even when earlier ones are absent. */
const condition = (index: number, column: string, operator: string, text: number): ListQuery => ({
  [`search_column[${index}]`]: column,
  [`search_operator[${index}]`]: operator,
  [`search_text[${index}]`]: text,
});

export function filterQuery(filter?: DepositFilter | null): ListQuery {
  // Without a filter there are no conditions at all, whereas usualFilter still sends show_in_pos
  // and is_active.
  if (!filter) return {};
  const { no_expiry, minUpToDays, maxUpToDays, minPayAmount, maxPayAmount } = filter;
  // no_expiry wins over the day bounds: with no_expiry 1 and maxUpToDays 9, no up_to_days
  // condition is sent.
  const hasDays = !no_expiry && (minUpToDays > 0 || maxUpToDays > 0);
  const hasAmounts = minPayAmount > 0 || maxPayAmount > 0;
  // Spreading 0 or false adds nothing. Index 0 is used twice, but hasDays requires no_expiry to be
  // 0, so the two never meet.
  return {
    ...(no_expiry && condition(0, 'no_expiry', '=', 1)),
    ...(hasDays && {
      ...condition(0, 'no_expiry', '=', 0),
      ...condition(1, 'up_to_days', '>=', minUpToDays),
      ...condition(2, 'up_to_days', '<=', maxUpToDays),
    }),
    ...condition(3, 'show_in_pos', '=', filter.show_in_pos),
    ...condition(4, 'is_active', '=', filter.is_active),
    ...(hasAmounts && {
      ...condition(5, 'payable_amount', '>=', minPayAmount),
      ...condition(6, 'payable_amount', '<=', maxPayAmount),
    }),
  };
}

type RangeErrors = { amount?: string; days?: string };

/** Validation errors for the upper bound of each range. */
export function rangeErrors(filter: DepositFilter): RangeErrors {
  const { no_expiry, minUpToDays, maxUpToDays, minPayAmount, maxPayAmount } = filter;
  // 50000 to 0 is missing its upper bound, 200000 to 100000 is below; 0 to 90 and equal bounds
  // pass.
  const fault = (min: number, max: number, missing: string, below: string) =>
    min && !max ? missing : min > max ? below : undefined;
  return {
    amount: fault(
      minPayAmount,
      maxPayAmount,
      language.mustFillIfMinNominal,
      language.mustGreaterThanOrMinNominal,
    ),
    days: no_expiry
      ? undefined
      : fault(
          minUpToDays,
          maxUpToDays,
          language.mustFillIfMinValidity,
          language.mustGreaterThanOrMinValidity,
        ),
  };
}

export function rangeErrorText({ amount, days }: RangeErrors) {
  const { maxNominal, maxValidPeriod } = language.modDeposit;
  return [amount && `${maxNominal}: ${amount}`, days && `${maxValidPeriod}: ${days}`]
    .filter(Boolean)
    .join('\n');
}
