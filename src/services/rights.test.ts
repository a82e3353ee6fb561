import type { PermissionNode, StoreRecord, UserRecord } from '@/state/records';
import { menuFor, type SidebarMenuItem } from './menu';
import { evaluateRule, isRefused, type FeatureRule } from './rights';

const node = (key: string, can_access: 0 | 1, child: object[] = []) => ({
  key,
  name: key,
  accesses: [{ name: 'index', can_access }],
  have_child: child.length ? 1 : 0,
  child,
});
const tree = [node('sales', 1), node('product', 0, [node('stock', 1), node('product', 1)])];
const session = (user: object, shop: object = {}) => ({
  user: { id: 5, ...user } as Partial<UserRecord>,
  store: { url_id: 'a', role_id: 'SS', is_franchisor: 0, ...shop } as Partial<StoreRecord>,
});
const may = (module: string): FeatureRule => ({ permission: { module, feature: 'index' } });

test.each<[string, object, FeatureRule, boolean]>([
  ['no criterion', {}, {}, false],
  ['a right while the tree is not loaded', {}, may('sales'), false],
  ['any right with an empty tree', { permissions: [] }, may('sales'), true],
  ['a right that is given', { permissions: tree }, may('sales'), true],
  ['a right that is given further down only', { permissions: tree }, may('product'), true],
  ['a right that is not given', { permissions: tree }, may('report'), false],
  [
    'another access of the same module',
    { permissions: tree },
    { permission: { module: 'sales', feature: 'destroy' } },
    false,
  ],
  ['a role both asked for and blocked', {}, { roles: ['SS'], blocked_roles: ['SS'] }, false],
  ['a blocked role with the right', { permissions: tree }, { blocked_roles: ['SS'], ...may('sales') }, true],
  ['a user id of another type', {}, { users: ['5'] }, false],
])('%s', (_case, user, rule, show) => expect(evaluateRule(session(user), rule).show).toBe(show));

test.each<[string, object[] | undefined, boolean]>([
  ['is not loaded', undefined, true],
  ['is empty', [], false],
  ['lacks the right', [node('sales', 0)], false],
  [
    'hides the right',
    [{ ...node('staff', 0), accesses: [{ name: 'index', can_access: 0, is_hidden: 1 }] }],
    false,
  ],
  ['has it unticked', [node('people', 1, [node('staff', 0)])], true],
  ['has it ticked', [node('people', 0, [node('staff', 1)])], false],
])('a right that everybody has unless it was taken away: the tree %s', (_case, nodes, refused) =>
  expect(isRefused(nodes as PermissionNode[] | undefined, 'staff', 'index')).toBe(refused),
);

const routes = (items: SidebarMenuItem[]): string[] =>
  items.flatMap(({ route, menus = [] }) => [...(route ? [route] : []), ...routes(menus)]);
const menu = (user: object, shop?: object) => routes(menuFor(session(user, shop)).flat());

test('the menu of a limited employee holds what the rights allow, at any depth', () => {
  const limited = menu({ permissions: tree }, { role_id: 'ST' });
  expect(limited).toContain('SALES_SCREEN');
  expect(limited).not.toContain('PURCHASE_SCREEN');
  expect(menu({}, { role_id: 'ST' })).not.toContain('SALES_SCREEN');
  expect(menu({ permissions: [] }, { role_id: 'OW' })).toContain('PURCHASE_SCREEN');
});

test.each(['customers', 'customers_type', 'customersatisfaction', 'customers_reviews', 'suppliers'])(
  'the right to %s alone leads to customers and suppliers',
  (key) => expect(menu({ permissions: [node(key, 1)] })).toContain('CUSTOMER_SUPPLIERS_SCREEN'),
);

test('an online-only store has no POS menu items, and a hidden module has no item', () => {
  const shop = { role_id: 'SP', is_onlineshop: 1, is_pos: 0 };
  expect(menu({ permissions: [] }, shop)).not.toContain('KIOSK_SCREEN');
  expect(menu({ permissions: [] }, { ...shop, is_pos: 1 })).toContain('KIOSK_SCREEN');
  expect(menu({ permissions: [{ ...node('sales', 1), is_hidden: 1 }] })).not.toContain('SALES_SCREEN');
  expect(menu({}, { is_franchisor: 1 })).toContain('OUTLETS_SCREEN');
});
