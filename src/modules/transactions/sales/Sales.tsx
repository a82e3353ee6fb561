import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import { language } from '@/languages';

const lists = {
  open: screen(() => import('./lists/SalesLists'), 'OpenOrders'),
  completed: screen(() => import('./lists/SalesLists'), 'CompletedOrderList'),
  returns: screen(() => import('./lists/SalesLists'), 'ReturnOrderList'),
  cancelled: screen(() => import('./lists/SalesLists'), 'CancelledOrderList'),
};

export function Sales() {
  const can = useRights();
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  const isSalesStock = can({ roles: [ROLES.SS.id] });
  return (
    <TabShell
      tabs={[
        { name: 'OPEN_ORDER_SCREEN', title: language.orders, screen: lists.open, shown: sees('open_order') },
        {
          name: 'COMPLETED_ORDER_SCREEN',
          title: language.completed,
          screen: lists.completed,
          shown: sees('completed_order'),
        },
        {
          name: 'RETURN_SCREEN',
          title: language.return,
          screen: lists.returns,
          shown: sees('refund_order') && !isSalesStock,
        },
        {
          name: 'CANCELLED_ORDER_SCREEN',
          title: language.cancelled,
          screen: lists.cancelled,
          shown: sees('cancelled_order') && !isSalesStock,
        },
      ]}
    />
  );
}
