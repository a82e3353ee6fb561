import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { useDocument } from '@/components/SharedComponents';
import { sameId } from '@/utils';

type Read<Order> = (query: { search: string }) => Promise<{ status: boolean; data: Order[] }>;

/** Reads one order through the list's search, for marketplaces without a detail endpoint. */
export function useListedOrder<Order extends MarketplaceOrder>(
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
    { key: row.id, reload },
  );
  // The row is complete, so the page shows it while the first read is running or has failed.
  const record = { ...document, phase: 'ready' as const };
  return { record, reload: document.reload, order: document.data ?? row };
}
