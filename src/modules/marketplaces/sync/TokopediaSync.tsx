/*
 * Two screens that have the service fetch the orders or the products of one Tokopedia shop at a
 * time, through the rows of `ShopSync`. Each passes its request to `followed`, which reloads the
 * opener's list some time after the service has accepted.
 */
import {
  GET_SALES_TOKOPEDIA_SYNC_ORDER_ACTION,
  GET_SALES_TOKOPEDIA_SYNC_PRODUCT_ACTION,
  type MarketplaceShop,
} from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { TOKOPEDIA } from '../markets';
import { ShopSync } from './ShopSync';

const countOf = ({ total_products }: MarketplaceShop) => total_products;

/** By then the service has what it asked the marketplace for, and the busy overlay is about to lift. */
const ARRIVED = 8000;

/**
 * The promise settles with the service's answer and does not wait for the timer, so the row is
 * released before the reload comes. With `status` false no timer starts. `ARRIVED` is in
 * milliseconds, which makes the delay 8 seconds.
 */
async function followed(sync: Promise<{ status: boolean }>, reload?: () => void) {
  const { status } = await sync;
  if (status) setTimeout(() => reload?.(), ARRIVED);
}

/** Fetches the orders of the shops on Tokopedia. */
export function TokopediaSyncOrder() {
  const { listStore, returnData } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'TOKOPEDIA_SYNC_ORDER_SCREEN');
  return (
    <ShopSync
      market={TOKOPEDIA}
      shops={listStore}
      countOf={countOf}
      hasDays
      onSync={({ id }, { start, end }) =>
        followed(
          GET_SALES_TOKOPEDIA_SYNC_ORDER_ACTION({
            merchant_tokopedia_id: id,
            to_date: end,
            from_date: start,
          }),
          returnData,
        )
      }
    />
  );
}

/** Fetches their products. */
export function TokopediaSyncProduct() {
  const { listStore, returnData } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'TOKOPEDIA_SYNC_PRODUCT_SCREEN');
  return (
    <ShopSync
      market={TOKOPEDIA}
      shops={listStore}
      countOf={countOf}
      onSync={({ id }) =>
        followed(GET_SALES_TOKOPEDIA_SYNC_PRODUCT_ACTION({ merchant_tokopedia_id: id }), returnData)
      }
    />
  );
}
