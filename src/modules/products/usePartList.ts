import type { ListQuery } from '@/actions/ServiceFacade';
import { useOpenProduct } from '@/components/products/useOpenProduct';
import { useOnChange, usePagedList } from '@/components/SharedComponents';

type Read<Part> = Parameters<typeof usePagedList<Part>>[0];

type Options = {
  /** What is asked for beside the product. */
  query?: ListQuery;
  /** Reads them again whenever the product has been read again. */
  followsProduct?: boolean;
  reloadOnFocus?: boolean;
};

/** What belongs to the open product, such as its units. */
export function usePartList<Part>(read: Read<Part>, { query, followsProduct, reloadOnFocus }: Options) {
  const { product } = useOpenProduct();
  const list = usePagedList(read, { query: { product_id: product.id, ...query }, reloadOnFocus });
  useOnChange(product, () => {
    if (followsProduct) list.reload();
  });
  return { product, list };
}
