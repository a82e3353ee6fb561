import { language } from '@/languages';
import { secure } from '@/platform/secure';
import { dispatch, store } from '@/state';
import { toast } from '@/state/overlays';
import type { StoreRecord } from '@/state/records';
import { clearUser, setStore } from '@/state/setters';
import { serveFetch } from '../../local-service/testing/fetch';
import { config } from './config';
import { readList, write } from './factories';
import { accessToken, setAuthToken } from './http';
import { restartAt } from './NavigationService';
import { pinStore } from './pinStore';
import { ensureToken } from './renewal';

jest.mock('./NavigationService', () => ({
  ...jest.requireActual('./NavigationService'),
  restartAt: jest.fn(),
}));
jest.mock('@/platform/secure', () => ({ secure: jest.requireActual('@/platform/storage').storage }));

Object.assign(config, { CLIENT_ID: '2', CLIENT_SECRET: 'x'.repeat(40) });

const service = serveFetch();
const list = readList('BRANDS');
const save = write<unknown, { name: string }>('POST', 'BRANDS', { done: 'success' });
const GRANT = 'POST /api/admin/v1/id/login';
const grants = () => service.lines().filter((line) => line === GRANT);

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.clearAllMocks();
  toast.hide();
  dispatch(clearUser());
  dispatch(setStore(service.db.get('store', 101) as StoreRecord));
  await secure.set('refresh_token', '"refresh"');
  service.db.rows('session').splice(0);
  service.db.insert('session', { user_id: 1, access_token: 'first', refresh_token: 'refresh' });
  setAuthToken('first');
  service.log.length = 0;
});

/** The refresh token stays valid. */
const expire = () => Object.assign(service.db.rows('session')[0]!, { access_token: 'other' });
const saved = async (name: string) => (await list({ search: name })).data.length;

test('requests that meet an expired token together share one renewal and are sent again', async () => {
  const inStore = pinStore();
  expire();
  const results = await Promise.all([list(), list(), save({ name: 'Dago' })]);
  expect(results.map(({ status }) => status)).toEqual([true, true, true]);
  expect(toast.get()).toMatchObject({ props: { desc: language.success } });
  // A save that waited since before the renewal is still the same user's.
  expect((await inStore(() => save({ name: 'Riau' }))).status).toBe(true);
  expect([await saved('Dago'), await saved('Riau')]).toEqual([1, 1]);
  expect(grants()).toHaveLength(1);
  expect(await secure.get('refresh_token')).toContain('refresh-1');
});

test('an expired token is renewed ahead of a page or a download', async () => {
  expire();
  service.plan(GRANT, { status: 503 });
  expect([await ensureToken(), accessToken()]).toEqual([false, 'first']);
  expect(await ensureToken()).toBe(true);
  expect(accessToken()).toMatch(/^access-1/);
});

test('a 401 that arrives after the renewal needs no second one', async () => {
  let refuseLate = (_answer: { status: number }) => {};
  service.plan('brand', new Promise((resolve) => (refuseLate = resolve)));
  const late = list();
  expire();
  await list();
  refuseLate({ status: 401 });
  expect((await late).status).toBe(true);
  expect(grants()).toHaveLength(1);
});

test('a lost renewal keeps the session', async () => {
  expire();
  const hotel = { status: 403, bytes: '<html>Sign in to the Wi-Fi</html>' };
  for (const answer of [new Error('offline'), { status: 503, body: { error: 'Busy' } }, hotel]) {
    service.plan(GRANT, answer);
    expect((await list()).status).toBe(false);
    expect(accessToken()).toBe('first');
  }
});

test.each([undefined, 403])('a refused renewal leads to sign-in and says why (%s)', async (status) => {
  expire();
  if (status) service.plan(GRANT, { status, body: {} });
  else await secure.set('refresh_token', '"revoked"');
  await Promise.all([list(), save({ name: 'Dago' })]);
  expect(restartAt).toHaveBeenCalledTimes(1);
  expect(toast.get()).toMatchObject({ type: 'error', props: { desc: language.sessionEnded } });
  expect([accessToken(), store.getState().auth.isAuthenticated]).toEqual(['', false]);
  expect(await secure.get('refresh_token')).toBeNull();
});

test('a renewal that ends after sign-out signs nobody in', async () => {
  expire();
  const reading = list();
  setAuthToken();
  expect((await reading).status).toBe(false);
  expect([accessToken(), await secure.get('refresh_token')]).toEqual(['', '"refresh"']);
});
