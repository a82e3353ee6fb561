import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import { language } from '@/languages';

const lists = {
  open: screen(() => import('./lists/PurchaseLists'), 'OpenPurchases'),
  completed: screen(() => import('./lists/PurchaseLists'), 'CompletedPurchases'),
  returns: screen(() => import('./lists/PurchaseLists'), 'ReturnPurchases'),
  cancelled: screen(() => import('./lists/PurchaseLists'), 'CancelledPurchases'),
};

export function Purchases() {
  const can = useRights();
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  return (
    <TabShell
      tabs={[
        {
          name: 'OPEN_PURCHASE_SCREEN',
          title: language.orders,
          screen: lists.open,
          shown: can({ blocked_roles: [ROLES.SA.id] }) && sees('open_purchases'),
        },
        {
          name: 'COMPLETED_PURCHASE_SCREEN',
          title: language.completed,
          screen: lists.completed,
          shown: sees('completed_purchases'),
        },
        {
          name: 'RETURN_PURCHASE_SCREEN',
          title: language.return,
          screen: lists.returns,
          shown: sees('return_purchases'),
        },
        {
          name: 'CANCELLED_PURCHASE_SCREEN',
          title: language.cancelled,
          screen: lists.cancelled,
          shown: sees('cancelled_purchases'),
        },
      ]}
    />
  );
}
