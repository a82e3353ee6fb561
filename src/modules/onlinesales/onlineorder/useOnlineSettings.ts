import { useEffect, useEffectEvent } from 'react';
import {
  GET_ONLINE_STORE_SETTING_ACTION,
  UPDATE_ONLINE_STORE_SETTING_ACTION,
  type OnlineOrderSettingChange,
  type OnlineOrderSettingRecord,
} from '@/actions/ServiceFacade';
import { useRecord, useSavedSettings } from '@/components/SharedComponents';
import type { Prepared } from '@/services/factories';
import { rememberStore } from '@/services/pinStore';
import { update, type Choice } from '@/services/update';

/** The screens that show the settings. */
const screens = new Set<(saved?: OnlineOrderSettingRecord) => void>();

/** Every save of the settings goes this way, so that each screen shows what the service returns. */
export async function saveSettings(body: OnlineOrderSettingChange | Prepared<OnlineOrderSettingChange>) {
  const isHere = rememberStore();
  const result = await UPDATE_ONLINE_STORE_SETTING_ACTION(body);
  if (result.status && isHere()) screens.forEach((show) => show(result.data));
  return result;
}

/** The settings with their switches, which save on each change. */
export function useOnlineSettings({ onFocus = false } = {}) {
  const record = useRecord(GET_ONLINE_STORE_SETTING_ACTION, { onFocus });
  const { values, set, flag } = useSavedSettings(record.data, saveSettings);
  const replace = useEffectEvent(record.replace);
  useEffect(() => {
    const show = (saved?: OnlineOrderSettingRecord) => replace(saved);
    screens.add(show);
    return () => void screens.delete(show);
  }, []);
  return { record, settings: values, set, flag };
}

/** Makes the save of settings that the service wants together; all others are saved on their own. */
export const savingTogether = <Values extends object>(declaration: {
  values: (settings: OnlineOrderSettingRecord) => Values;
  body: (values: Values) => OnlineOrderSettingChange;
  choices?: readonly Choice<Values>[];
}) => update(saveSettings, { read: () => GET_ONLINE_STORE_SETTING_ACTION(), ...declaration });
