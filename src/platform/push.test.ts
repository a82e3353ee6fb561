import type { NotificationHandler, NotificationResponse } from 'expo-notifications';
import { getInitialNotification, foreGroundNotificationListener, getNotificationOpened } from './push';

const mockSystem = {
  listeners: [] as ((response: NotificationResponse) => void)[],
  handler: undefined as NotificationHandler | undefined,
  launchedBy: null as NotificationResponse | null,
};

jest.mock('expo-notifications', () => ({
  setNotificationHandler: (handler: NotificationHandler) => Object.assign(mockSystem, { handler }),
  addNotificationResponseReceivedListener: (listener: never) => mockSystem.listeners.push(listener),
  getLastNotificationResponse: () => mockSystem.launchedBy,
  clearLastNotificationResponse: () => Object.assign(mockSystem, { launchedBy: null }),
}));

const message = (identifier: string, content: object, trigger: object = { type: 'push' }) =>
  ({ date: 1, request: { identifier, content, trigger } }) as unknown as NotificationResponse['notification'];
const tapOn = (notification: NotificationResponse['notification']) =>
  ({ notification }) as NotificationResponse;

const android = message('1', { data: { type: 'news', 'google.message_id': '1' } });
const ios = message('2', {}, { type: 'push', payload: { aps: {}, 'gcm.message_id': '2', type: 'news' } });
const bare = message('3', { data: {} }, { type: 'push', payload: { aps: { alert: 'Hi' } } });

test.each([
  ['with data on Android', android, true],
  ['with data on iOS', ios, true],
  ['without data', bare, false],
])('a notification %s that arrives in the foreground is shown: %s', async (_name, notification, isShown) => {
  foreGroundNotificationListener();
  await expect(mockSystem.handler!.handleNotification(notification)).resolves.toMatchObject({
    shouldShowBanner: isShown,
    shouldPlaySound: isShown,
  });
});

test('the tap that launched the app is handled once, though the system reports it twice', () => {
  const onTap = jest.fn();
  mockSystem.launchedBy = tapOn(ios);
  getInitialNotification(onTap);
  getNotificationOpened(onTap);
  mockSystem.listeners.forEach((tell) => tell(tapOn(ios)));
  expect(onTap.mock.calls).toEqual([[{ type: 'news' }]]);
  mockSystem.listeners.forEach((tell) => tell(tapOn(bare)));
  expect(onTap).toHaveBeenLastCalledWith(undefined);
});
