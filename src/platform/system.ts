import { Platform } from 'react-native';

/** For the few things that each system keeps in its own place, such as the app's page in its store. */
export const system = Platform.OS as 'android' | 'ios' | 'web';
