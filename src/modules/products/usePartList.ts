import type { ListQuery } from '@/actions/ServiceFacade';
import { useOpenProduct } from './shared/useOpenProduct';
import { usePagedList, useParams } from '@/components/SharedComponents';

type Read<Part> = Parameters<typeof usePagedList<Part>>[0];

type Options = {
  /** Sent along with `product_id`. */
  query?: ListQuery;
  reloadOnFocus?: boolean;
};

/** A paged list of the open product's sub-records, such as its units. */
export function usePartList<Part>(read: Read<Part>, { query, reloadOnFocus }: Options = {}) {
  const { id } = useParams('PRODUCT_NAVIGATOR', 'PRODUCT_DETAIL_SCREEN');
  const { product } = useOpenProduct(id);
  const list = usePagedList(read, { query: { product_id: id, ...query }, reloadOnFocus });
  return { product, list };
}
