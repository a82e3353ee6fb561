import type { GrabFoodPriceValues } from '@/actions/ServiceFacade';
import { readNumber, roundMoney } from '@/utils';

export type Markup = {
  /** 1: a markup on the normal price. 2: a commission that the price has to cover. */
  formula: 1 | 2;
  isPercentage: boolean;
  value: string | number;
};

export function partnerPrice(normal: unknown, { formula, isPercentage, value }: Markup) {
  const price = readNumber(normal);
  const part = readNumber(value);
  if (formula === 2) {
    const covering = (price * 100) / (100 - part);
    // A price in whole units stays whole.
    return Number.isInteger(price) ? Math.trunc(roundMoney(covering, 6)) : roundMoney(covering);
  }
  return roundMoney(isPercentage ? price + (price * part) / 100 : price + part);
}

export const priceValues = (normal: unknown, markup: Markup): GrabFoodPriceValues => ({
  formula_type: markup.formula,
  is_percentage: markup.isPercentage ? 1 : 0,
  percentage: markup.isPercentage ? markup.value : 0,
  amount: markup.isPercentage ? 0 : markup.value,
  alias_price: partnerPrice(normal, markup),
});
