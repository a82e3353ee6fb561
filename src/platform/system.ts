import { Platform } from 'react-native';

/** For the few per-platform values, such as the app store link. Screens use `capabilities` instead. */
export const system = Platform.OS as 'android' | 'ios' | 'web';
