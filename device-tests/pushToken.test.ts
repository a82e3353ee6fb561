import Constants from 'expo-constants';
import { PushNotificationService } from '@/app/PushNotificationService';
import { readToken } from '@/platform/push';
import { storage } from '@/platform/storage';
import { system } from '@/platform/system';

const mockApple = { hasRegistered: false };

jest.mock('expo-constants', () => ({ __esModule: true, default: {} }));
jest.mock('expo-notifications', () => ({
  async getDevicePushTokenAsync() {
    mockApple.hasRegistered = true;
    return { data: process.env.EXPO_OS === 'ios' ? 'apple-token' : 'fcm-token' };
  },
}));
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  getToken: async () => (mockApple.hasRegistered ? 'fcm-token' : Promise.reject(new Error('No APNs token'))),
}));

test("the push token is the messaging service's, never Apple's", async () => {
  Object.assign(Constants, { expoConfig: { extra: { hasIosPushKeys: true } } });
  expect(await readToken()).toBe('fcm-token');

  Object.assign(Constants, { expoConfig: { extra: { hasIosPushKeys: false } } });
  expect(await readToken()).toBe(system === 'ios' ? '' : 'fcm-token');
});

test('a token that the messaging service has replaced is not used again', async () => {
  Object.assign(Constants, { expoConfig: { extra: { hasIosPushKeys: true } } });
  await storage.set('fcmToken', 'old-token');
  await PushNotificationService.getToken();
  expect(await storage.get('fcmToken')).toBe('fcm-token');
});
