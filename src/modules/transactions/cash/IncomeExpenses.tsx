import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { language } from '@/languages';

const transactions = screen(() => import('./entries/Transactions'), 'Transactions');
const types = screen(() => import('./types/TransactionTypes'), 'TransactionTypes');

export function IncomeExpenses() {
  const can = useRights();
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <TabShell
      tabs={[
        {
          name: 'TRANSACTION_SCREEN',
          title: language.transaction,
          screen: transactions,
          shown: sees('transaction'),
        },
        {
          name: 'TRANSACTION_TYPE_SCREEN',
          title: language.transactionType,
          screen: types,
          shown: sees('type_transaction'),
        },
      ]}
    />
  );
}
