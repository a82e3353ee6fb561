import {
  GET_SALES_BUKALAPAK_ORDERS_ACTION,
  type BukalapakOrder,
  type ListQuery,
  type MarketplaceShop,
} from '@/actions/ServiceFacade';
import { usePagedList, usePicks } from '@/components/SharedComponents';

const MOST = 20;

type Options = {
  /** The shop that the opener's list is narrowed to; its id is 0 for all shops. */
  shop?: Partial<MarketplaceShop>;
  /** The column that tells the shop, under the name that the rows of this screen use. */
  shopColumn?: 'seller_bukalapak_id' | 'store_seller_id';
  /** Only orders that are, or are not, in the store's sales. */
  isSaved?: boolean;
  reload?: () => void;
};

/** The orders on Bukalapak of which several are dealt with at once. */
export function useBukalapakBulk({ shop, shopColumn = 'seller_bukalapak_id', isSaved, reload }: Options): {
  list: ReturnType<typeof usePagedList<BukalapakOrder>>;
  picks: ReturnType<typeof usePicks<BukalapakOrder>>;
  done: () => void;
} {
  const saved: ListQuery =
    isSaved === undefined ? {} : { 'search_column[0]': 'status_save', 'search_text[0]': isSaved ? '1' : '0' };
  const ofShop: ListQuery = Number(shop?.id)
    ? {
        'search_column[1]': shopColumn,
        'search_text[1]': shop?.store_seller_id,
        'search_operator[1]': '=',
      }
    : {};
  const list = usePagedList(GET_SALES_BUKALAPAK_ORDERS_ACTION, {
    query: { per_page: 15, search: '', ...saved, ...ofShop },
  });
  const picks = usePicks<BukalapakOrder>(MOST, ({ id }) => id);
  return {
    list,
    picks,
    /** What was picked has been dealt with. */
    done: () => {
      picks.setPicked([]);
      list.refresh();
      reload?.();
    },
  };
}
