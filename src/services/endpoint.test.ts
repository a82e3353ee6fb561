import { dispatch } from '@/state';
import { clearUser, setLanguage, setStore } from '@/state/setters';
import { LANGUAGES } from '@/languages/options';
import { GEN_ENDPOINT, pathOf } from './endpoint';

beforeAll(() => {
  jest.spyOn(console, 'log').mockImplementation();
  dispatch(setLanguage({ language: LANGUAGES[1] }));
  dispatch(setStore({ url_id: 'shop-a' }));
});

test.each([
  [
    { endpoint: '/customer', query: { per_page: 15, page: 2 } },
    '/api/shop-a/admin/v1/en/customer?per_page=15&page=2',
  ],
  [{ endpoint: '/login', authenticate: false }, '/api/admin/v1/en/login'],
  [{ endpoint: '/user', origin: true }, '/api/user'],
  [{ endpoint: '/store', params: '/77', origin: true }, '/api/store/77'],
  [{ endpoint: '/getcity', useParse: true, origin: true, query: {} }, '/getcity'],
  [{ endpoint: '/shopee', apiVersion: 'admin/v2' }, '/api/shop-a/admin/v2/en/shopee'],
])('builds %j', (parts, path) => expect(GEN_ENDPOINT(parts)).toBe(path));

test('values are escaped once, keys are not, and entries without a value are omitted', () => {
  const query = { 'search_text[0]': 'Fish & Chips 50%', set: true, ids: [1, 2], page: undefined, search: '' };
  expect(pathOf('/x', { query }).split('?')[1]).toBe(
    'search_text[0]=Fish%20%26%20Chips%2050%25&set=true&ids=1%2C2&search=',
  );
  expect(pathOf('/x', { id: 'a/b?c' })).toMatch(/\/x\/a%2Fb%3Fc$/);
});

test('an endpoint can have its own prefix, and the path has no store after sign-out', () => {
  expect(pathOf('COUNTRY', { query: { per_page: 5 } })).toBe('/getcountry?per_page=5');
  expect(pathOf('STORE', { id: 7 })).toBe('/api/store/7');
  expect(pathOf('SHOPEE_ORDER_SAVE')).toBe('/api/shop-a/admin/v2/en/shopee/order/save');
  expect(pathOf('PRODUCT_UNIT1/settings', { id: [1, 2] })).toBe(
    '/api/shop-a/admin/v1/en/productuom/settings/1/2',
  );
  dispatch(clearUser());
  expect(pathOf('CUSTOMER')).toBe('/api/admin/v1/en/customer');
});
