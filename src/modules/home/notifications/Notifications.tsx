import { screen, TabShell } from '@/components/SharedComponents';
import { textOf, type TextKey } from '@/languages';
import type { TabParams } from './NotificationTab';
import { SharedNotices, useNotices } from './useNotices';

const page = screen(() => import('./NotificationTab'), 'NotificationTab');

const TABS: [name: string, title: TextKey, params: TabParams][] = [
  ['ALL_NOTIF_SCREEN', 'modGlobal.all', { filter: 'all', hasSummaries: true }],
  ['SALES_NOTIF_SCREEN', 'modGlobal.sale', { filter: 'sales' }],
  ['PRODUCT_NOTIF_SCREEN', 'sections.products', { filter: 'product', hasSummaries: true }],
  ['CUSTOMER_NOTIF_SCREEN', 'sections.customers', { filter: 'customer' }],
  ['INVENTORY_NOTIF_SCREEN', 'modGlobal.inventory', { filter: 'inventory' }],
  ['EXPIRED_STOCK_NOTIF_SCREEN', 'expiredStock', { filter: 'expired_stock' }],
  ['STAFF_INVENTORY_NOTIF_SCREEN', 'inventoryStaff', { filter: 'staff_inventory' }],
  ['VARIANT_NOTIF_SCREEN', 'sections.variants', { filter: 'variant', hasSummaries: true }],
];

export function Notifications() {
  const notices = useNotices();
  const tabs = TABS.map(([name, title, params]) => ({ name, title: textOf(title), params, screen: page }));
  return (
    <SharedNotices value={notices}>
      <TabShell isRound tabs={tabs} />
    </SharedNotices>
  );
}
