import type { DecimalValue } from '@/actions/ServiceFacade';
import { roundMoney } from '@/utils';

/** Off a line: so much money, or so many hundredths of its price. */
type Discount = { discount: DecimalValue; isPercentage: boolean };

/** What a line comes to. A discount takes no more off than there is. */
export function lineSums(line: { price: DecimalValue; qty: DecimalValue } & Discount) {
  const gross = Number(line.price) * Number(line.qty);
  const given = Number(line.discount);
  const discount = roundMoney(Math.min(line.isPercentage ? (gross / 100) * given : given, gross));
  return { gross, discount, total: gross - discount };
}
