import Constants from 'expo-constants';
import { completeSettings, type Settings } from './settingsShape';
import { system } from './system';

/** The developer's machine, as an emulator knows it. */
const LOCAL = `http://${system === 'android' ? '10.0.2.2' : 'localhost'}:4100`;

/** A build that names no service talks to the local one, which takes any secret of the right length. */
const local = { api: LOCAL, static: `${LOCAL}/static`, captchaHost: LOCAL, clientSecret: '0'.repeat(40) };

/** Hands over what the build has set. */
export function withSettings(start: (settings: Settings) => void) {
  const built: Partial<Settings> = Constants.expoConfig?.extra?.settings ?? {};
  start(completeSettings(built.api ? built : { ...local, ...built }));
}
