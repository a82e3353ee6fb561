import { seed } from '../seed';
import { client, CLIENT, NOW, outside, signIn } from '../testing/client';

const LOGIN = '/api/admin/v1/id/login';

test('a refresh token works once and renews the session', () => {
  const data = seed(NOW);
  const first = signIn(data);
  const renew = (refresh_token: string) =>
    outside(data)('POST', LOGIN, { ...CLIENT, grant_type: 'refresh_token', refresh_token });
  const second = renew(first.refresh_token);
  expect(second.status).toBe(200);
  expect(renew(first.refresh_token).status).toBe(401);
  expect(outside(data, first.access_token)('GET', '/api/user').status).toBe(401);
  expect(outside(data, second.body.access_token)('GET', '/api/user').body.data.email).toBe(
    'owner@zemtak.test',
  );
});

test('an expired token is refused everywhere', () => {
  const data = seed(NOW);
  const { access_token: token } = signIn(data);
  const inStore = '/api/kopi-senja/admin/v1/id';
  const requests: [string, string][] = [
    ['POST', '/api/admin/v1/id/logout'],
    ['GET', '/api/user'],
    ['GET', '/getcountry'],
    ['GET', `${inStore}/generalsetting`],
    ['GET', `${inStore}/reportfile/sales.pdf`],
    ['GET', `/static/whatsnew-mobile?token=${token}&sid=101&lang=id`],
    ['GET', `/static/reports-mobile?token=${token}&store_id=101&lang=id`],
  ];
  const statuses = () =>
    requests.toReversed().map(([method, path]) => outside(data, token)(method, path).status);
  expect(statuses()).toEqual(requests.map(() => 200));
  // The last request has signed out.
  expect(statuses()).toEqual(requests.map(() => 401));
});

test('a wrong password and an unknown client are refused', () => {
  const data = seed(NOW);
  const login = (change: object) =>
    outside(data)('POST', LOGIN, {
      ...CLIENT,
      grant_type: 'password',
      username: 'owner@zemtak.test',
      password: 'rahasia123',
      ...change,
    }).status;
  expect([login({}), login({ password: 'x' }), login({ client_secret: '' })]).toEqual([200, 401, 401]);
});

test('a store opens only for its members', () => {
  const data = seed(NOW);
  expect(client('kopi-senja', data, 'staff@zemtak.test').send('GET', '/generalsetting').status).toBe(200);
  expect(client('batik-larasati', data, 'staff@zemtak.test').send('GET', '/generalsetting').status).toBe(403);
  expect(outside(data)('GET', '/api/kopi-senja/admin/v1/id/generalsetting').status).toBe(401);
});

test('the courier tracking page opens without a store or a token', () => {
  expect(outside(seed(NOW))('GET', '/static/courier-tracking?driver=Asep').status).toBe(200);
});

test.each([
  ['GET', '/api/admin/v1/id/product'],
  ['GET', '/api/product'],
  ['POST', '/brand'],
])('%s %s names no store and is refused, with or without a token', (method, path) => {
  const data = seed(NOW);
  for (const token of ['', signIn(data).access_token])
    expect(outside(data, token)(method, path, { name: 'Senja' }).status).toBe(401);
});
