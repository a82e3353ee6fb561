import { getDevicePushTokenAsync, unregisterForNotificationsAsync } from 'expo-notifications';

/** On Android the device's own token is that of Firebase Cloud Messaging. */
export const readToken = async () => String((await getDevicePushTokenAsync()).data);

export const dropToken = () => unregisterForNotificationsAsync();
