import { GET_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';

/** For a tab that has changed what the product itself tells: its page and the list that led there read it anew. */
export function useProductReload() {
  const { id, reload } = useParams('PRODUCT_NAVIGATOR', 'PRODUCT_DETAIL_SCREEN');
  return () => {
    void GET_PRODUCT_ACTION(id);
    reload?.();
  };
}
