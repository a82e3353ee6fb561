import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { useDocument } from '@/components/SharedComponents';
import { sameId } from '@/utils';

type Read<Order> = (query: { search: string }) => Promise<{ status: boolean; data: Order[] }>;

/** An order out of a list, for marketplaces that tell of a single one only in the list. */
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
  return { ...document, order: document.data ?? row };
}
