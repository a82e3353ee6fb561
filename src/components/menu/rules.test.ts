import { auth as slice, type AuthState } from '@/state/auth';
import type { StoreRecord } from '@/state/records';
import { completionRatio, groupsFor, ancestorsOf, otherStores } from './rules';

const shop = (id: number, more: Partial<StoreRecord> = {}) =>
  ({ store_id: id, role_id: 'OW', is_pos: 1, ...more }) as StoreRecord;
const session = (auth: Partial<AuthState>): AuthState => ({
  ...slice.initial,
  user: { permissions: [] },
  ...auth,
});
const namesFor = (auth: Partial<AuthState>) =>
  groupsFor(session(auth)).map((group) => group.map(({ name }) => name));

describe('the menu', () => {
  test('shows the franchise to a franchisee alone', () => {
    expect(namesFor({ store: shop(1) }).flat()).not.toContain('franchise');
    expect(namesFor({ store: shop(1, { franchisor_reference_id: 4 }) }).flat()).toContain('franchise');
  });

  test('omits entries that are empty for an employee', () => {
    const accesses = [{ name: 'index', can_access: 1 as const }];
    const user = { permissions: [{ key: 'sales', name: 'Sales', accesses }] };
    const groups = namesFor({ store: shop(1, { role_id: 'ST' }), user });
    expect(groups.flat()).toContain('transaction');
    expect(groups.flat()).not.toContain('staff');
    expect(groups.every((group) => group.length > 0)).toBe(true);
  });

  test('expands the path to the focused screen', () => {
    const items = groupsFor(session({ store: shop(1) })).flat();
    expect(ancestorsOf(items, 'MOBILE_STORE_SCREEN')).toEqual(['onlineSales', 'mobileApp']);
    expect(ancestorsOf(items, 'SALES_SCREEN')).toEqual(['transaction']);
    expect(ancestorsOf(items, 'NEWS_SCREEN')).toEqual([]);
  });
});

test.each([
  ['among the first six', 3, [1, 2, 4, 5, 6]],
  ['further down', '8', [1, 2, 3, 4, 5, 6]],
])('the switcher offers the first six stores without the selected one: %s', (_where, open, offered) => {
  const stores = [1, 2, 3, 4, 5, 6, 7, 8].map((id) => shop(id));
  const shown = otherStores(session({ stores, store: { store_id: open } }));
  expect(shown.map(({ store_id }) => store_id)).toEqual(offered);
});

test.each([
  [{ total_data_filled: 3, total_data: 4 }, 0.75],
  [{ total_data_filled: 4, total_data: 4 }, 1],
  [{ total_data_filled: 0, total_data: 0 }, 0],
  [undefined, 0],
])('a profile with %j is filled to %d', (completed_data, part) => {
  expect(completionRatio({ completed_data })).toBe(part);
});
