import { Refusal } from '../engine/types';
import { orderOf, showOrder } from './marketplaceOrders';
import { saveMany, type Step } from './marketplaceSteps';

/** Shopee's side saves all of the orders or none, and tells which ones are in the way. */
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
