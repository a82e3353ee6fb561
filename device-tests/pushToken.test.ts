import Constants from 'expo-constants';
import { readToken } from '@/platform/push';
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
