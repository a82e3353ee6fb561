import { useParams } from '@/components/SharedComponents';
import { NewTransaction } from './NewTransaction';
import { StoredTransaction } from './StoredTransaction';

/** An income or an expense: a new one is told whole, of a stored one the amount, notes and files change. */
export function TransactionForm() {
  const { isEdit } = useParams('TRANSACTION_NAVIGATOR', 'FORM_TRANSACTION_SCREEN');
  return isEdit ? <StoredTransaction /> : <NewTransaction />;
}
