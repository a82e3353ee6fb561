import { Refusal } from '../engine/types';
import { orderOf, showOrder } from './marketplaceOrders';
import { saveMany, type Step } from './marketplaceSteps';

/** Shopee's save is all or nothing, and reports the orders that block it. */
export const saveAllOrNone: Step = (market) => (call) => {
  const lacking = call.list
    .map((entry) => showOrder(call, market, orderOf(call, market, entry)))
    .filter(({ products }) => products.some((line: { status_pair: number }) => line.status_pair !== 1));
  if (lacking.length > 0)
    throw new Refusal(
      422,
      [
        call.say(
          'Hubungkan dulu semua produk dari pesanan ini:',
          'Connect all products of these orders first:',
        ),
        ...lacking.map(({ invoice_num }) => invoice_num),
      ].join('\n'),
    );
  return saveMany(market)(call);
};
