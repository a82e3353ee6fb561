import type { ComponentProps } from 'react';
import { FilterSheet } from '@/components/SharedComponents';
import { language } from '@/languages';

export type HistoryKind = 'orders' | 'returns' | 'product';

type Props = ComponentProps<typeof FilterSheet> & { type?: HistoryKind };

const columns = {
  orders: { order_no: 'orderNo', order_date: 'date', status_desc: 'status', total_amount: 'total' },
  returns: { return_no: 'returnNo', return_date: 'date', status_desc: 'status', total_amount: 'total' },
  product: { order_no: 'orderNo', order_date: 'date', qty: 'qty', amount: 'total' },
} as const;

export const ModalFilterOrders = ({ type = 'orders', ...sheet }: Props) => (
  <FilterSheet
    {...sheet}
    sort={Object.entries(columns[type]).map(([value, name]) => ({ value, name: language[name] }))}
  />
);
