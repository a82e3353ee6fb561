import { filterSheet } from '../../shared/filterSheet';
import { PURCHASE_STATUSES } from '../purchaseRules';

const { Z: _completed, X: _cancelled, ...open } = PURCHASE_STATUSES;

const columns = {
  purchase_no: 'number',
  purchase_date: 'date',
  supplier_name: 'supplier',
  total_amount: 'total',
} as const;

export const ModalFilterOpenPurchases = filterSheet(columns, open);
export const ModalFilterCompletedPurchases = filterSheet(columns);
export const ModalFilterCancelledPurchases = filterSheet({
  purchase_no: 'number',
  purchase_date: 'date',
  total_amount: 'total',
  is_paid: 'payment',
});
export const ModalFilterReturnPurchases = filterSheet({
  return_no: 'number',
  freturn_date: 'date',
  supplier_name: 'supplier',
  status: 'status',
});
