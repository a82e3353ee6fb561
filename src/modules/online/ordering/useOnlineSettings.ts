import {
  GET_ONLINE_STORE_SETTING_ACTION,
  UPDATE_ONLINE_STORE_SETTING_ACTION,
  type OnlineOrderSettingChange,
  type OnlineOrderSettingRecord,
} from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';

/** The settings of online ordering; a save brings only what it changes and gets the whole record back. */
export function useOnlineSettings({ onFocus = false } = {}) {
  const record = useRecord<OnlineOrderSettingRecord>(() => GET_ONLINE_STORE_SETTING_ACTION(), { onFocus });
  async function save(change: OnlineOrderSettingChange) {
    const result = await UPDATE_ONLINE_STORE_SETTING_ACTION(change);
    if (result.status) record.replace(result.data);
    return result;
  }
  return { record, settings: record.data ?? {}, save };
}
