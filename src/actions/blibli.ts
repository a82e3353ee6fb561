import { read } from '@/services/factories';
import type { Id } from '@/state/records';
import type { MarketplaceLine, MarketplaceOrder } from './marketplaceOrders';
import { createStandardApi } from './standardMarketplace';

// Unchecked against the real service, except for the paths.

export type BlibliOrder = MarketplaceOrder & { merchant_blibli_id?: Id };

export const blibliApi = createStandardApi({
  prefix: 'SALES_BLIBLI',
  shopKey: 'merchant_blibli_id',
  keysOf: ({ id, merchant_blibli_id }: BlibliOrder) => ({ id, merchant_blibli_id }),
});

const readProduct = read<Pick<MarketplaceLine, 'price' | 'stock'>>('SALES_BLIBLI_PRODUCT_SINGLE_DETAIL', {
  name: 'GET_SALES_BLIBLI_PRODUCT_ACTION',
});
/** The current price and stock of an ordered product. */
export const GET_SALES_BLIBLI_PRODUCT_ACTION = (
  { merchant_blibli_id }: BlibliOrder,
  { product_id, type }: MarketplaceLine,
) => readProduct({ product_id, type, merchant_blibli_id });
