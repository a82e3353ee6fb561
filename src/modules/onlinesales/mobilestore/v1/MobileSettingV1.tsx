import {
  EDIT_MOBILE_SETTING_V1_ACTION,
  GET_MOBILE_SETTING_V1_ACTION,
  type ShopAppSettings,
} from '@/actions/ServiceFacade';
import { Page, SwitchList, useMay, useRecord, useSavedSettings } from '@/components/SharedComponents';
import { APP_SWITCHES, switchesOf } from '../switches';

async function read() {
  const { status, data } = await GET_MOBILE_SETTING_V1_ACTION();
  return { status, data: switchesOf(data) };
}

export function MobileSettingV1() {
  const may = useMay('mobile_store_additional_settings');
  const record = useRecord(read);
  const settings = useSavedSettings<ShopAppSettings>(
    record.data,
    async (all) => {
      const saved = await EDIT_MOBILE_SETTING_V1_ACTION(all);
      if (saved.status) record.replace(switchesOf({ ...all, ...saved.data }));
      return saved;
    },
    { read },
  );
  return (
    <Page record={record}>
      <SwitchList
        rows={APP_SWITCHES}
        flag={(field) => ({ ...settings.flag(field), disabled: !may('update') })}
      />
    </Page>
  );
}
