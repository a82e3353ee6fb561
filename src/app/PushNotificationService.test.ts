import { setAuthToken } from '@/services/http';
import { navigationRef, NavigationService } from '@/services/NavigationService';
import { dispatch, store } from '@/state';
import { toast } from '@/state/overlays';
import type { StoreRecord } from '@/state/records';
import { clearUser, setStore, setStores } from '@/state/setters';
import { serveFetch } from '../../local-service/testing/fetch';
import { PushNotificationService } from './PushNotificationService';

jest.mock('@/platform/push', () => jest.requireActual('@/platform/push.web'));

const service = serveFetch();
const tap = PushNotificationService.notificationDecapsulationHandler;
const refuse = jest.spyOn(toast, 'error').mockImplementation();
const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
const push = jest.spyOn(NavigationService, 'push').mockImplementation();
const reset = jest.spyOn(NavigationService, 'reset').mockImplementation();
jest.spyOn(NavigationService, 'isReady').mockReturnValue(true);

const shop = (id: number) => service.db.get('store', id) as StoreRecord;
const orderOf = (store_id: number, id = 7) => ({ id, store_id, detail: `{"order_no":"SO-${id}"}` });
const order = (id = 7) => ({ screen: 'DETAIL_ORDER_SCREEN', params: { id, title: `SO-${id}` } });

/** Advances the fake timers, then waits in real time for pending requests. */
async function after(milliseconds: number) {
  await jest.advanceTimersByTimeAsync(milliseconds);
  await new Promise<void>((done) => jest.requireActual('timers').setTimeout(done, 30));
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  jest.spyOn(console, 'log').mockImplementation();
  jest.clearAllMocks();
  service.db.insert('session', { user_id: 1, access_token: 'owner' });
  setAuthToken('owner');
  dispatch(clearUser());
  dispatch(setStore(shop(101)));
  dispatch(setStores([shop(101), shop(102), { ...shop(103), role_id: 'PO' }]));
  service.log.length = 0;
});

test('an order of the current store opens right after the delay', async () => {
  void tap(orderOf(101));
  await after(1400);
  expect(push).not.toHaveBeenCalled();
  await after(100);
  expect(push).toHaveBeenCalledWith('TRANSACTION_NAVIGATOR', order());
});

test('a tap waits longer for a session that is being renewed, and is dropped without one', async () => {
  dispatch(clearUser());
  void tap({ type: 'news' });
  await after(2900);
  dispatch(setStore(shop(101)));
  await after(100);
  expect(navigate).toHaveBeenCalledWith('DASHBOARD_NAVIGATOR', { screen: 'NEWS_SCREEN' });
  navigate.mockClear();
  dispatch(clearUser());
  void tap({ type: 'news' });
  await after(3000);
  expect(navigate).not.toHaveBeenCalled();
});

test('a tap that arrives before the first screen waits for it', async () => {
  jest.mocked(NavigationService.isReady).mockReturnValueOnce(false);
  const listen = jest.spyOn(navigationRef, 'addListener');
  void tap(orderOf(101));
  await after(1500);
  expect(push).not.toHaveBeenCalled();
  const [event, tell] = listen.mock.lastCall!;
  expect(event).toBe('ready');
  tell({} as never);
  expect(push).toHaveBeenCalledWith('TRANSACTION_NAVIGATOR', order());
});

test('an order of another store opens there, with no screen of the previous store below it', async () => {
  void tap(orderOf(103, 8));
  void tap(orderOf(102));
  await after(1500);
  await after(1000);
  expect(store.getState().auth.store.store_id).toBe(102);
  expect(reset).toHaveBeenCalledTimes(1);
  expect(reset).toHaveBeenCalledWith({
    index: 1,
    routes: [{ name: 'DASHBOARD_NAVIGATOR' }, { name: 'TRANSACTION_NAVIGATOR', params: order() }],
  });
});

test.each([
  ['a store that the role may not open here', 103, 1],
  ['a store that isn’t the user’s', 999, 0],
])('an order of %s stays closed', async (_name, storeId, toasts) => {
  void tap(orderOf(storeId));
  await after(2500);
  expect(refuse).toHaveBeenCalledTimes(toasts);
  expect(service.log).toEqual([]);
  expect(store.getState().auth.store.store_id).toBe(101);
  expect(reset).not.toHaveBeenCalled();
});
