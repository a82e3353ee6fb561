import { textOrKey } from '@/languages';
import { SIDEBAR_MENU, SIDEBAR_MENU_FRANCHISOR, type SidebarMenuItem } from '@/services/menu';
import { DashboardNavigator } from './routes/dashboard';
import { DashboardFranchisorNavigator } from './routes/dashboardFranchisor';

const withInner = (items: SidebarMenuItem[]): SidebarMenuItem[] =>
  items.flatMap((item) => [item, ...withInner(item.menus ?? [])]);

test.each([
  ['the merchant', SIDEBAR_MENU, DashboardNavigator],
  ['the franchisor', SIDEBAR_MENU_FRANCHISOR, DashboardFranchisorNavigator],
])('the menu of %s links to every drawer screen, with a translated label', (_who, menu, { table }) => {
  const items = withInner(menu.flat());
  const reached = items.flatMap(({ stack, route }) => (stack === 'DASHBOARD_NAVIGATOR' && route) || []);
  expect(reached.sort()).toEqual(Object.keys(table).sort());
  expect(items.filter(({ name }) => textOrKey(name) === name)).toEqual([]);
});
