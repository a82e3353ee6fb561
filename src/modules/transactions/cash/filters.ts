import { filterSheet } from '../shared/filterSheet';

export const ModalFilterTransaction = filterSheet({
  trans_no: 'number',
  user_name: 'staff',
  trans_time: 'time',
  amount: 'amount',
});
export const ModalFilterTransactionType = filterSheet({ name: 'name', type: 'type' });
