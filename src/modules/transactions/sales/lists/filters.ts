/*
 * Builds the filter sheets for open orders, closed orders and returns from maps of sort field to
 * label name.
 */
import { filterSheet } from '../../shared/filterSheet';
import { ORDER_STATUSES } from '../orderRules';

/**
 * Removes Z and X, so only the remaining statuses are offered for open orders.
 */
const { Z: _completed, X: _cancelled, ...open } = ORDER_STATUSES;

export const ModalFilterOpenOrder = filterSheet(
  { order_no: 'number', customer_name: 'customer', order_date: 'date', is_paid: 'payment' },
  open,
);
export const ModalFilterOrder = filterSheet({
  order_no: 'number',
  customer_name: 'customer',
  order_date: 'date',
  total_amount: 'total',
});
export const ModalFilterReturn = filterSheet({
  return_no: 'number',
  customer_name: 'customer',
  return_date: 'date',
  total_amount: 'total',
});
