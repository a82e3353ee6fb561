import { GET_SETTING_MOBILE_STORE_ACTION, UPDATE_SETTING_MOBILE_STORE_ACTION } from '@/actions/ServiceFacade';
import { img_flag_en, img_flag_id } from '@/assets/builder';
import {
  FormSection,
  Icon,
  InputList,
  Page,
  Row,
  SwitchList,
  useRecord,
  useSavedSettings,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { changing, update } from '@/services/update';
import { GRAY5 } from '@/theme';
import { APP_SWITCHES, switchesOf } from '../../switches';

const LANGUAGES = [
  { id: 'id', value: 'Bahasa Indonesia', icon: img_flag_id },
  { id: 'en', value: 'English', icon: img_flag_en },
];

const saveSettings = update(UPDATE_SETTING_MOBILE_STORE_ACTION, {
  read: () => GET_SETTING_MOBILE_STORE_ACTION(),
  values: (settings) => ({ ...switchesOf(settings), website_lang_code: settings.website_lang_code }),
});

export function SettingMobileStore() {
  const { editSplashScreen, languageMobileApp, settings: title } = language.modMobileStore;
  const stack = useStack('MOBILE_STORE_NAVIGATOR');
  const record = useRecord(GET_SETTING_MOBILE_STORE_ACTION, { onFocus: true });
  const settings = useSavedSettings(record.data, (change) => saveSettings(changing(change)));
  const openSplash = () =>
    stack.navigate('SETTING_MOBILE_STORE_SPLASH_SCREEN_SCREEN', {
      currentSplash: record.data?.splash_background,
    });
  return (
    <Page record={record}>
      <InputList
        title={languageMobileApp}
        data={LANGUAGES}
        value={{ id: settings.values.website_lang_code }}
        onChange={({ id }) => settings.set({ website_lang_code: id })}
      />
      <FormSection title={title}>
        <SwitchList rows={APP_SWITCHES} flag={settings.flag} />
      </FormSection>
      <Row
        title={editSplashScreen}
        right={<Icon name="chevron-right" color={GRAY5} />}
        onPress={openSplash}
      />
    </Page>
  );
}
