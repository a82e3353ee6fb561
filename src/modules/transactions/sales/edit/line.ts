import type { DecimalValue } from '@/actions/ServiceFacade';
import { roundMoney } from '@/utils';

/** A line discount: an amount or a percentage. */
type Discount = { discount: DecimalValue; isPercentage: boolean };

/** The discount is capped at the line's gross amount. */
export function lineSums(line: { price: DecimalValue; qty: DecimalValue } & Discount) {
  const gross = Number(line.price) * Number(line.qty);
  const given = Number(line.discount);
  const discount = roundMoney(Math.min(line.isPercentage ? (gross / 100) * given : given, gross));
  return { gross, discount, total: gross - discount };
}
