import { useEffect, useState, useSyncExternalStore } from 'react';
import { isOn } from '@/utils/values';
import { createSavedSettings, type SaveSettings } from './savedSettings';

/**
 * Settings that save themselves at each change: at once, or joined with their neighbours after `delay`.
 * A control whose save fails goes back.
 */
export function useSavedSettings<Values extends object>(
  stored: Values | undefined,
  save: SaveSettings<Values>,
  { delay = 0 } = {},
) {
  const [settings] = useState(() => createSavedSettings<Values>(delay));
  const { saved, pending } = useSyncExternalStore(settings.subscribe, settings.get, settings.get);
  useEffect(() => settings.follow(stored), [settings, stored]);

  const values = { ...stored, ...saved, ...pending } as Partial<Values>;
  const set = (change: Partial<Values>) => settings.change(change, save);
  return {
    values,
    set,
    flush: settings.flush,
    /** For a switch whose flag is 1 or 0. */
    flag: (name: keyof Values) => ({
      value: isOn(values[name]),
      disabled: !stored,
      onSwitch: (on: boolean) => set({ [name]: on ? 1 : 0 } as unknown as Partial<Values>),
    }),
  };
}
