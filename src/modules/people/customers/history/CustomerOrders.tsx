import { screen, TabShell, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

const lists = {
  orders: screen(() => import('./lists'), 'CustomerOrderHistory'),
  returns: screen(() => import('./lists'), 'CustomerReturnHistory'),
  items: screen(() => import('./lists'), 'CustomerItemHistory'),
};

export function CustomerOrders() {
  const params = useParams('CUSTOMER_SUPPLIER_NAVIGATOR', 'CUSTOMER_DETAIL_SCREEN');
  return (
    <TabShell
      isRound
      tabs={[
        { name: 'ORDERS', title: language.orders, screen: lists.orders, params },
        { name: 'RETURN', title: language.returns, screen: lists.returns, params },
        { name: 'PRODUCT', title: language.sections.products, screen: lists.items, params },
      ]}
    />
  );
}
