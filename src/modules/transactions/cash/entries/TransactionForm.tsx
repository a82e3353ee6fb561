import { useParams } from '@/components/SharedComponents';
import { NewTransaction } from './NewTransaction';
import { StoredTransaction } from './StoredTransaction';

export function TransactionForm() {
  const { isEdit } = useParams('TRANSACTION_NAVIGATOR', 'FORM_TRANSACTION_SCREEN');
  return isEdit ? <StoredTransaction /> : <NewTransaction />;
}
