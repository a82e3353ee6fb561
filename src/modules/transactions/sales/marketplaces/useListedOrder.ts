import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { useDocument } from '@/components/SharedComponents';
import { sameId } from '@/utils';
import { orderKey, type Market } from './markets';

type Read<Order> = (query: { search: string }) => Promise<{ status: boolean; data: Order[] }>;

/** Reads one order through the list's search, for marketplaces without a detail endpoint. */
export function useListedOrder<Order extends MarketplaceOrder>(
  market: Market,
  row: Order,
  read: Read<Order>,
  reload?: () => void,
) {
  const document = useDocument<Order>(
    async () => {
      const { status, data } = await read({ search: row.invoice_num });
      const found = data.find(({ id }) => sameId(id, row.id));
      return status && found ? { status, data: found } : { status: false };
    },
    { key: orderKey(market, row), reload },
  );
  // The row is complete, so the page shows it while the first read is running or has failed.
  const record = {
    ...document,
    phase: 'ready' as const,
    hasReloadFailed: document.hasReloadFailed || document.phase === 'failed',
  };
  return { record, reload: document.reload, order: document.data ?? row };
}
