import { RELOAD_PRODUCT_ACTION } from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';

/** For a tab whose write changes the product itself: reloads it and the list that opened it. */
export function useProductReload() {
  const { id, reload } = useParams('PRODUCT_NAVIGATOR', 'PRODUCT_DETAIL_SCREEN');
  return () => {
    void RELOAD_PRODUCT_ACTION(id);
    reload?.();
  };
}
