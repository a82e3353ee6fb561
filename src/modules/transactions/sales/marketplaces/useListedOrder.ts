import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';
import { sameId } from '@/utils';

type Read<Order> = (query: { search: string }) => Promise<{ status: boolean; data: Order[] }>;

/** Reads one order through the list's search, for marketplaces without a detail endpoint. */
export function useListedOrder<Order extends MarketplaceOrder>(row: Order, read: Read<Order>) {
  const { phase, ...record } = useRecord<Order>(
    async () => {
      const { status, data } = await read({ search: row.invoice_num });
      const found = data.find(({ id }) => sameId(id, row.id));
      return status && found ? { status, data: found } : { status: false };
    },
    { key: row.id },
  );
  return {
    order: record.data ?? row,
    // The row is complete, so the page shows it while the first read is running or has failed.
    record: {
      ...record,
      phase: 'ready' as const,
      hasReloadFailed: record.hasReloadFailed || phase === 'failed',
    },
  };
}
