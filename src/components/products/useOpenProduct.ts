import { useSelector } from 'react-redux';
import { GET_PRODUCT_ACTION, productFreshness, type ProductRecord } from '@/actions/products';
import type { RootState } from '@/state';
import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';
import { useKeptRecord } from '../hooks/useKeptRecord';

const readerOf = (id?: Id) =>
  Object.assign(async () => (id === undefined ? { status: false } : GET_PRODUCT_ACTION(id)), {
    freshness: productFreshness,
  });

/** The product that a screen is about, never the one that was open before it; without an id the open one. */
export function useOpenProduct(id?: Id) {
  const open = useSelector((state: RootState) => state.products.product) as Partial<ProductRecord>;
  const product = id === undefined || sameId(open.id, id) ? open : {};
  const record = useKeptRecord(product, readerOf(id));
  return { ...record, product: product as ProductRecord };
}
