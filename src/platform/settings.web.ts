import { completeSettings, type Settings } from './settingsTypes';

/** Loads the settings from the host's /config.json, so that one build serves every host. */
export function withSettings(start: (settings: Settings) => void) {
  const prefetched = (globalThis as { zemtakSettings?: Promise<unknown> }).zemtakSettings;
  Promise.resolve(prefetched ?? fetch('/config.json').then((response) => response.json()))
    .catch(() => ({}))
    .then((found) => start(completeSettings(found)));
}
