import { useEffect, useState, useSyncExternalStore } from 'react';
import { isOn } from '@/utils/values';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { useOnBackground } from '../hooks/useOnBackground';
import type { ReadRecord } from '../hooks/recordLoader';
import { createSavedSettings, type SaveSettings } from './savedSettings';
import { saveLatest } from './saveLatest';

type Options<Values> = {
  delay?: number;
  /** Reads the settings again before each save: see `saveLatest`. */
  read?: ReadRecord<Values>;
  /** Reloads the opener after each accepted save, which may come after the screen was left. */
  reload?: () => void;
};

/**
 * Settings that save on every change: immediately, or debounced by `delay` until the screen is left or the app put
 * away. A change whose save fails is rolled back.
 */
export function useSavedSettings<Values extends object>(
  stored: Values | undefined,
  save: SaveSettings<Values>,
  { delay = 0, read, reload }: Options<Values> = {},
) {
  const [settings] = useState(() => createSavedSettings<Values>(delay));
  const { saved, pending } = useSyncExternalStore(settings.subscribe, settings.get, settings.get);
  useEffect(() => settings.follow(stored), [settings, stored]);
  const isFocused = useIsScreenFocused();
  useEffect(() => (isFocused ? () => void settings.flush() : undefined), [settings, isFocused]);
  useOnBackground(settings.flush);

  async function send(all: Values, change: Partial<Values>) {
    const result = read
      ? await saveLatest(read, (latest) => save({ ...latest, ...change }, change))
      : await save(all, change);
    if (result.status) reload?.();
    return result;
  }
  const set = (edit: Partial<Values>) => settings.change(edit, send);

  const values = { ...stored, ...saved, ...pending } as Partial<Values>;
  return {
    values,
    set,
    /** For a field's return key: saves at once, even if nothing has changed. */
    confirm: (edit: Partial<Values>) => settings.change(edit, send, true),
    flush: settings.flush,
    /** Props for a `SwitchLabel` whose value is stored as 1 or 0. */
    flag: (name: keyof Values) => ({
      value: isOn(values[name]),
      disabled: !stored,
      onSwitch: (on: boolean) => set({ [name]: on ? 1 : 0 } as unknown as Partial<Values>),
    }),
  };
}
