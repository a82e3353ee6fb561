import { screen, TabShell } from '@/components/SharedComponents';
import { language } from '@/languages';

const sales = screen(() => import('./TransactionList'), 'TransactionList');
const products = screen(() => import('./ProductList'), 'ProductList');

export function PPOBTabs() {
  const { transList, prodList } = language.modMarketplace;
  return (
    <TabShell
      tabs={[
        { name: 'PPOB_TRANSACTION_SCREEN', title: transList, screen: sales },
        { name: 'PPOB_PRODUCT_SCREEN', title: prodList, screen: products },
      ]}
    />
  );
}
