import { screen, TabShell, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useBackToList } from '../useBackToList';

const profile = screen(() => import('./CustomerProfile'), 'CustomerProfile');
const orders = screen(() => import('./history/CustomerOrders'), 'CustomerOrders');

export function CustomerDetail() {
  const params = useParams('CUSTOMER_SUPPLIER_NAVIGATOR', 'CUSTOMER_DETAIL_SCREEN');
  useBackToList('CUSTOMER_DETAIL_SCREEN');
  return (
    <TabShell
      tabs={[
        { name: 'PROFILE_SCREEN', title: language.profile, screen: profile, params },
        { name: 'ORDERS_SCREEN', title: language.orders, screen: orders, params },
      ]}
    />
  );
}
