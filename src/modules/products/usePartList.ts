import { useOpenProduct } from './shared/useOpenProduct';
import { usePagedList, useParams } from '@/components/SharedComponents';

type Args<Part> = Parameters<typeof usePagedList<Part>>;

/** A paged list of the open product's sub-records, such as its units. */
export function usePartList<Part>(read: Args<Part>[0], options: Args<Part>[1] = {}) {
  const { id } = useParams('PRODUCT_NAVIGATOR', 'PRODUCT_DETAIL_SCREEN');
  const { product } = useOpenProduct(id);
  const list = usePagedList(read, { ...options, query: { product_id: id, ...options.query } });
  return { product, list };
}
