import Constants from 'expo-constants';
import { TurboModuleRegistry } from 'react-native';
import { completeSettings, type Settings } from './settingsTypes';
import { system } from './system';

type SourceCode = { getConstants(): { scriptURL?: string | null } };

/** The developer's machine: the host that served the bundle, or else the emulator's alias for it. */
function developmentHost() {
  // Only Expo's development clients know `hostUri`; a plain debug build has the URL of its bundle.
  const bundleUrl = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL;
  const server = Constants.expoConfig?.hostUri ?? /^https?:\/\/([^/]+)/.exec(bundleUrl ?? '')?.[1];
  return server?.replace(/:\d+$/, '') ?? (system === 'android' ? '10.0.2.2' : 'localhost');
}

/** The local service takes any secret of the right length. */
const localSettings = (api = `http://${developmentHost()}:4100`) => ({
  api,
  static: `${api}/static`,
  captchaHost: api,
  clientSecret: '0'.repeat(40),
});

/** Passes the build's settings to `start`. Uses the local service unless both API URL and secret are set. */
export function withSettings(start: (settings: Settings) => void) {
  const built: Partial<Settings> = Constants.expoConfig?.extra?.settings ?? {};
  const isLocal = !built.api || !built.clientSecret;
  start(completeSettings(isLocal ? { ...localSettings(built.api), ...built } : built));
}
