import type { MarketplaceLine, StoreProductCandidate } from '@/actions/ServiceFacade';

/** False when either stock is unknown, or the store does not track it. */
export function hasOtherStock(
  { stock }: Pick<MarketplaceLine, 'stock'>,
  { qty }: Pick<StoreProductCandidate, 'qty'>,
) {
  const isKnown = (count: unknown) => count !== undefined && count !== null && count !== '';
  return (
    isKnown(stock) &&
    isKnown(qty) &&
    qty !== 'Unlimited' &&
    Number(qty) !== 0 &&
    Number(qty) !== Number(stock)
  );
}
