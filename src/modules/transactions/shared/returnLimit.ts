import type { DecimalValue } from '@/actions/ServiceFacade';
import { readNumber } from '@/utils';

/**
 * The most of an order line that can be returned. The ordered quantity counts in the preselected unit, so it
 * doesn't limit a return in another one: 6 bottles of 2 boxes.
 */
export const returnLimit = (ordered: DecimalValue | undefined, isInPreselectedUnit: boolean) =>
  isInPreselectedUnit ? readNumber(ordered) || undefined : undefined;

/** A stored line doesn't tell which unit that was, but one that exceeds the limit is in another. */
export const storedReturnLimit = (ordered: DecimalValue | undefined, qty: DecimalValue | undefined) =>
  returnLimit(ordered, readNumber(qty) <= readNumber(ordered));
