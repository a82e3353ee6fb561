import { useEffect, useState, useSyncExternalStore } from 'react';
import { isOn } from '@/utils/values';
import { useTrackSave } from '../hooks/pendingSaves';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { useOnBackground } from '../hooks/useOnBackground';
import { createSavedSettings, type SaveSettings } from './savedSettings';

type Options = {
  delay?: number;
  /** Reloads the opener after each accepted save, which may come after the screen was left. */
  reload?: () => void;
};

/**
 * Settings that save on every change: immediately, or debounced by `delay` until the screen is left or the app put away. A change
 * whose save fails is rolled back.
 */
export function useSavedSettings<Values extends object>(
  stored: Values | undefined,
  save: SaveSettings<Values>,
  { delay = 0, reload }: Options = {},
) {
  const [settings] = useState(() => createSavedSettings<Values>(delay));
  const { saved, pending } = useSyncExternalStore(settings.subscribe, settings.get, settings.get);
  useEffect(() => settings.follow(stored), [settings, stored]);
  const isFocused = useIsScreenFocused();
  useEffect(() => (isFocused ? settings.flush : undefined), [settings, isFocused]);
  useOnBackground(settings.flush);

  const trackSave = useTrackSave('field');
  function set(edit: Partial<Values>) {
    const tracked = trackSave();
    settings.change(edit, async (all, change) => {
      const result = await tracked(() => save(all, change));
      if (result.status) reload?.();
      return result;
    });
  }

  const values = { ...stored, ...saved, ...pending } as Partial<Values>;
  return {
    values,
    set,
    flush: settings.flush,
    /** Props for a `SwitchLabel` whose value is stored as 1 or 0. */
    flag: (name: keyof Values) => ({
      value: isOn(values[name]),
      disabled: !stored,
      onSwitch: (on: boolean) => set({ [name]: on ? 1 : 0 } as unknown as Partial<Values>),
    }),
  };
}
