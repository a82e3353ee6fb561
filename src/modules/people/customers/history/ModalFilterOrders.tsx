import { FilterSheet, type FilterValue } from '@/components/SharedComponents';
import { language } from '@/languages';

export type HistoryKind = 'orders' | 'returns' | 'product';

type Props = {
  isVisible?: boolean;
  type?: HistoryKind;
  onClose?: (applied: boolean, filter?: FilterValue | null) => void;
};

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
