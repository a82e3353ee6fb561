import { completeSettings, type Settings } from './settingsShape';

/** Hands over what the host of this page has set in its /config.json, so that one build serves every host. */
export function withSettings(start: (settings: Settings) => void) {
  const asked = (globalThis as { zemtakSettings?: Promise<unknown> }).zemtakSettings;
  Promise.resolve(asked ?? fetch('/config.json').then((answer) => answer.json()))
    .catch(() => ({}))
    .then((found) => start(completeSettings(found)));
}
