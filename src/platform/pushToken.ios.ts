import Constants from 'expo-constants';
import { getDevicePushTokenAsync } from 'expo-notifications';

/** Firebase is linked only in builds that have its keys. */
const hasFirebase = () => Boolean(Constants.expoConfig?.extra?.hasIosPushKeys);

/** The token of Firebase Cloud Messaging, which the service sends to; empty in a build without keys. */
export async function readToken() {
  if (!hasFirebase()) return '';
  // Firebase refuses to issue its token before Apple's has arrived.
  await getDevicePushTokenAsync();
  const { getMessaging, getToken } = await import('@react-native-firebase/messaging');
  return getToken(getMessaging());
}

export async function dropToken() {
  if (!hasFirebase()) return;
  const { deleteToken, getMessaging } = await import('@react-native-firebase/messaging');
  await deleteToken(getMessaging());
}
