import {
  GET_ONLINE_STORE_SETTING_ACTION,
  UPDATE_ONLINE_STORE_SETTING_ACTION,
  type OnlineOrderSettingChange,
  type OnlineOrderSettingRecord,
} from '@/actions/ServiceFacade';
import { useRecord } from '@/components/SharedComponents';

/** A save sends only the changed fields; its response is the whole record. */
export function useOnlineSettings({ onFocus = false } = {}) {
  const record = useRecord<OnlineOrderSettingRecord>(() => GET_ONLINE_STORE_SETTING_ACTION(), { onFocus });
  async function save(change: OnlineOrderSettingChange) {
    const result = await UPDATE_ONLINE_STORE_SETTING_ACTION(change);
    if (result.status) record.replace(result.data);
    return result;
  }
  return { record, settings: record.data ?? {}, save };
}
