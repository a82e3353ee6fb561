import { EDIT_MOBILE_SETTING_V1_ACTION, GET_MOBILE_SETTING_V1_ACTION } from '@/actions/ServiceFacade';
import { Page, SwitchList, useMay, useRecord, useSavedSettings } from '@/components/SharedComponents';
import { changing, update } from '@/services/update';
import { APP_SWITCHES, switchesOf } from '../switches';

const saveSwitches = update(EDIT_MOBILE_SETTING_V1_ACTION, {
  read: () => GET_MOBILE_SETTING_V1_ACTION(),
  values: switchesOf,
});

export function MobileSettingV1() {
  const may = useMay('mobile_store_additional_settings');
  const record = useRecord(GET_MOBILE_SETTING_V1_ACTION);
  const settings = useSavedSettings(record.data, (change) => saveSwitches(changing(change)));
  return (
    <Page record={record}>
      <SwitchList
        rows={APP_SWITCHES}
        flag={(field) => ({ ...settings.flag(field), disabled: !may('update') })}
      />
    </Page>
  );
}
