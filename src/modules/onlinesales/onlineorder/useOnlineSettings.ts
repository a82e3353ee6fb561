import {
  GET_ONLINE_STORE_SETTING_ACTION,
  UPDATE_ONLINE_STORE_SETTING_ACTION,
  type OnlineOrderSettingChange,
  type OnlineOrderSettingRecord,
} from '@/actions/ServiceFacade';
import { useRecord, useSavedSettings } from '@/components/SharedComponents';
import type { Prepared, WriteOutcome } from '@/services/factories';
import { update, type Choice } from '@/services/update';

/** The settings with their switches, which save on each change. */
export function useOnlineSettings({ onFocus = false } = {}) {
  const record = useRecord(GET_ONLINE_STORE_SETTING_ACTION, { onFocus });
  const { values, set, flag } = useSavedSettings(record.data, UPDATE_ONLINE_STORE_SETTING_ACTION);
  /** Shows the settings that a save returns. */
  function show(result: WriteOutcome<OnlineOrderSettingRecord>) {
    if (result.status) record.replace(result.data);
    return result;
  }
  return { record, settings: values, set, flag, show };
}

/** Makes the save of settings that the service wants together; all others are saved on their own. */
export const savingTogether = <Values extends object>(declaration: {
  values: (settings: OnlineOrderSettingRecord) => Values;
  body: (values: Values) => OnlineOrderSettingChange;
  choices?: readonly Choice<Values>[];
}) =>
  update((body: Prepared<OnlineOrderSettingChange>) => UPDATE_ONLINE_STORE_SETTING_ACTION(body), {
    read: () => GET_ONLINE_STORE_SETTING_ACTION(),
    ...declaration,
  });
