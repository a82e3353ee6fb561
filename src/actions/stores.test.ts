import { storage } from '@/platform/storage';
import { Prepared } from '@/services/factories';
import { setAuthToken } from '@/services/http';
import { dispatch, store } from '@/state';
import { toast } from '@/state/overlays';
import type { StoreRecord } from '@/state/records';
import { clearUser, setDashboardF, setProduct, setStores, setUser } from '@/state/setters';
import { serveFetch } from '../../local-service/testing/fetch';
import { GET_USER_RECORD } from './profile';
import { POST_FRANCHISE_ID_ACTION } from './outlets';
import { UPDATE_LIST_ROLES_V2_ACTION } from './roles';
import { STORE_UPLOAD_LOGO_ACTION, UPDATE_INFO_STORE_ACTION } from './storeInfo';
import { GET_STORE_ACTION, GET_STORES_ACTION, SET_STORE_ACTION } from './stores';

const service = serveFetch();
const refuse = jest.spyOn(toast, 'error').mockImplementation();
const auth = () => store.getState().auth;

/** Waits on a real timer, so that pending promises settle. */
const settle = () => new Promise<void>((done) => jest.requireActual('timers').setTimeout(done, 30));

const shop = (id: number) => service.db.get('store', id) as StoreRecord;
const select = (id: number, role_id: StoreRecord['role_id'] = 'OW') =>
  SET_STORE_ACTION({ ...shop(id), role_id });

const prepared = <Sent>(body: Sent) =>
  new Prepared(
    async () => body,
    async () => false,
  );

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  jest.spyOn(console, 'log').mockImplementation();
  dispatch(clearUser());
  service.db.insert('session', { user_id: 1, access_token: 'owner' });
  setAuthToken('owner');
  service.log.length = 0;
});

test('selecting a store loads its data and persists the choice', async () => {
  await select(101);
  await settle();
  expect(auth()).toMatchObject({
    isAuthenticated: true,
    store: { url_id: 'kopi-senja' },
    infoStore: { name: 'Kopi Senja' },
  });
  expect(auth().stores.length).toBeGreaterThan(10);
  expect(JSON.parse((await storage.get('store'))!)).toMatchObject({ store_id: 101 });
  expect(
    service
      .lines()
      .slice(0, 9)
      .map((line) => line.replace('/api/kopi-senja/admin/v1/id', '')),
  ).toEqual([
    'GET /permission/v2',
    'GET /api/store',
    'GET /api/store/101',
    'GET /myprofile',
    'GET /generalsetting',
    'GET /notifications',
    'GET /campaign',
    'GET /csat/cek-survey',
    'GET /modal/customer-care-experiences/check',
  ]);
});

test('a response without a record leaves the selected store unchanged', async () => {
  service.plan('store/101', { body: { data: {} } });
  await select(101);
  await settle();
  expect(auth().store.url_id).toBe('kopi-senja');
});

test('an answer for another store changes nothing', async () => {
  await select(101);
  await settle();
  service.plan('store/101', { body: { data: shop(102) } });
  await GET_STORE_ACTION(101);
  expect(auth().store.url_id).toBe('kopi-senja');
});

test.each([
  ['its profile', 'PUT', () => UPDATE_INFO_STORE_ACTION(prepared({ name: 'Kopi Baru' }))],
  ['its logo', 'POST', () => STORE_UPLOAD_LOGO_ACTION(new FormData())],
  ['its brand', 'POST', () => POST_FRANCHISE_ID_ACTION(new FormData())],
])('after a write of %s, all copies of the open store are read again', async (_what, method, write) => {
  await select(101);
  await settle();
  service.log.length = 0;
  service.plan(method, { body: { status: 200, data: {} } });
  expect(await write()).toMatchObject({ status: true });
  await settle();
  expect(service.lines().slice(1)).toEqual([
    'GET /api/kopi-senja/admin/v1/id/generalsetting',
    'GET /api/store/101',
    'GET /api/store',
  ]);
});

test('responses for the previous store are ignored', async () => {
  const late: ((answer: object) => void)[] = [];
  for (const match of ['permission', 'store/101', 'generalsetting']) {
    service.plan(match, new Promise((response) => late.push(response)));
  }
  await select(101);
  await select(102);
  await settle();
  const before = auth();
  for (const [index, data] of [[], shop(101), { name: 'Late' }].entries()) late[index]!({ body: { data } });
  await settle();
  expect(auth()).toBe(before);
  expect(auth().store.url_id).toBe('kopi-senja-bandung');
});

test('a store switch clears the data of the previous store, and signing out clears everything', async () => {
  await select(101);
  await settle();
  dispatch(setDashboardF({ sales: 5 }));
  dispatch(setProduct({ id: 1 }));
  void select(102);
  expect(store.getState()).toMatchObject({
    dashboard: { _dashboardF: undefined },
    products: { product: {} },
  });
  expect(auth()).toMatchObject({ infoStore: {}, user: { permissions: undefined } });
  setAuthToken();
  dispatch(clearUser());
  await settle();
  expect(auth()).toEqual({
    isAuthenticated: false,
    user: {},
    profile: {},
    store: {},
    infoStore: {},
    stores: [],
  });
});

test('a failed rights request is retried, and nothing is granted meanwhile', async () => {
  service.plan('permission', new Error('offline'));
  service.plan('permission', { status: 200, body: {} });
  await select(101);
  await settle();
  expect(auth().user.permissions).toBeNull();
  expect(refuse).not.toHaveBeenCalled();
  jest.advanceTimersByTime(3000);
  await settle();
  expect(auth().user.permissions).toBeNull();
  jest.advanceTimersByTime(6000);
  await settle();
  const { permissions } = auth().user;
  expect(permissions?.length).toBeGreaterThan(5);
  dispatch(setUser({ id: 1, name: 'New name', permissions: [] }));
  expect(auth().user).toMatchObject({ name: 'New name', permissions });
});

test('a failed reload after a rights change grants nothing extra', async () => {
  await select(101);
  await settle();
  const { permissions } = auth().user;
  service.plan('POST', { body: {} });
  service.plan('GET', { body: {} });
  await UPDATE_LIST_ROLES_V2_ACTION(prepared([]));
  await settle();
  expect(auth().user.permissions).toBe(permissions);
});

test('POS-only staff cannot open a store by any path', async () => {
  expect([await select(101, 'PO'), await select(101, 'PS')]).toEqual([false, false]);
  expect(refuse).toHaveBeenCalledTimes(2);
  expect([service.log, auth().isAuthenticated]).toEqual([[], false]);
});

test('reading stores: options override the defaults, and a failure keeps the stored list', async () => {
  dispatch(setStores([shop(101)]));
  service.plan('/api/store', { status: 500 });
  expect(await GET_STORES_ACTION({ page: 3, search: 'a&b' })).toMatchObject({ status: false, data: [] });
  expect(service.log[0]!.path).toMatch(/per_page=15&page=3&search=a%26b$/);
  expect(auth().stores).toHaveLength(1);
  expect(await GET_STORE_ACTION()).toMatchObject({ status: false });
  expect(service.log).toHaveLength(1);
});

test('a user response that arrives after sign-out is dropped', async () => {
  const reading = GET_USER_RECORD();
  setAuthToken();
  dispatch(clearUser());
  await reading;
  expect(auth().user).toEqual({});
});
