import { startService, type Service } from '../server';
import { CLIENT, NOW } from '../testing/client';

let service: Service;
let origin: string;

beforeAll(async () => {
  service = await startService({ port: 0, quiet: true, now: NOW, config: { published: true } });
  origin = `http://localhost:${service.port}`;
});
afterAll(() => service.close());

const post = (path: string, body: object, headers = {}) =>
  fetch(origin + path, {
    method: 'POST',
    headers: { 'content-type': 'application/json', ...headers },
    body: JSON.stringify(body),
  });

const login = async () => {
  const answer = await post('/api/admin/v1/id/login', {
    ...CLIENT,
    grant_type: 'password',
    username: 'owner@zemtak.test',
    password: 'rahasia123',
  });
  return { authorization: `Bearer ${(await answer.json()).access_token}` };
};

test('the settings of the browser build name this service', async () => {
  const settings = await (await fetch(`${origin}/config.json`)).json();
  expect(settings).toMatchObject({ api: origin, published: true });
  expect(settings.clientSecret).toHaveLength(40);
});

test('an upload is stored and served at the returned URL', async () => {
  const headers = await login();
  const form = new FormData();
  form.append('file', new Blob(['picture'], { type: 'image/png' }), 'logo.png');
  const sent = await fetch(`${origin}/api/kopi-senja/admin/v1/id/generalsetting/uploadlogo`, {
    method: 'POST',
    headers,
    body: form,
  });
  const { data } = await sent.json();
  expect(data.logo.startsWith(origin)).toBe(true);
  expect(await (await fetch(data.logo)).text()).toBe('picture');
});

test('a test can make requests fail, and the request log holds no secrets', async () => {
  const headers = await login();
  await fetch(`${origin}/__control/requests`, { method: 'DELETE' });
  await post('/__control', { fail: { match: 'GET /api/store', status: 503, times: 1 } });
  const stores = () => fetch(`${origin}/api/store?search=Kopi`, { headers });
  expect([(await stores()).status, (await stores()).status]).toEqual([503, 200]);
  const log = await (await fetch(`${origin}/__control/requests`)).json();
  expect(log).toHaveLength(2);
  expect(log[1]).toMatchObject({ method: 'GET', query: { search: 'Kopi' }, authorized: true });
  expect(JSON.stringify(log)).not.toContain('Bearer');

  await login();
  expect(await (await fetch(`${origin}/__control/requests`)).text()).not.toContain('rahasia123');
});
