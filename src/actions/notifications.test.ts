import { dispatch, store } from '@/state';
import { setNotifications } from '@/state/setters';
import { serveFetch } from '../../local-service/testing/fetch';
import { GET_NOTIFICATIONS_ACTION } from './notifications';

const service = serveFetch();
jest.spyOn(console, 'log').mockImplementation();

const groups = (count: number) => [{ tipe: 'openorder', count, items: [] }];
const kept = () => store.getState().notification.notifications;

beforeEach(() => void dispatch(setNotifications(groups(1))));

test.each([
  ['a failed read', { status: 500 }, []],
  ['an empty list', { body: { data: [] } }, []],
  ['a response without a list', { body: {} }, groups(1)],
])('the notifications after %s', async (_case, response, expected) => {
  service.plan('/notifications', response);
  await GET_NOTIFICATIONS_ACTION();
  expect(kept()).toEqual(expected);
});

test('a late response does not overwrite a newer one', async () => {
  let send = (_answer: object) => {};
  service.plan('/notifications', new Promise((resolve) => (send = resolve)));
  service.plan('/notifications', { body: { data: groups(3) } });
  const older = GET_NOTIFICATIONS_ACTION();
  await GET_NOTIFICATIONS_ACTION();
  send({ body: { data: groups(2) } });
  await older;
  expect(kept()).toEqual(groups(3));
});
