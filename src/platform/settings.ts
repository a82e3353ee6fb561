import Constants from 'expo-constants';
import { completeSettings, type Settings } from './settingsShape';

/** Hands over what the build has set. */
export function withSettings(start: (settings: Settings) => void) {
  start(completeSettings(Constants.expoConfig?.extra?.settings));
}
