import {
  GET_KIOSK_ACTION,
  sendForm,
  toForm,
  UPDATE_KIOSK_ACTION,
  UPLOAD_KIOSK_BANNER_ACTION,
  UPLOAD_KIOSK_LOGO_ACTION,
  type KioskSetting,
  type KioskSteps,
} from '@/actions/ServiceFacade';
import {
  Page,
  Shadowed,
  SwitchList,
  useRecord,
  useSavedSettings,
  type SwitchRow,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { PickedPhoto } from '@/platform/media';
import { changing, update } from '@/services/update';
import { SPACE } from '@/theme';
import { flagsOf } from '../flags';
import { PictureCard } from './PictureCard';

/** In the order of the kiosk's prompts. */
const STEPS: SwitchRow<keyof KioskSteps>[] = [
  { field: 'on_start_select_dine_in', label: 'kiosk_select_dine_in' },
  { field: 'on_start_select_table', label: 'kiosk_select_table' },
  { field: 'on_start_input_total_guest', label: 'kiosk_number_guest' },
  { field: 'on_start_input_customer', label: 'kiosk_customer_code' },
  { field: 'on_start_input_initial', label: 'kiosk_initial_customer' },
];

const saveSteps = update(UPDATE_KIOSK_ACTION, {
  read: () => GET_KIOSK_ACTION(),
  values: (kiosk) => kiosk,
  body: (kiosk) => flagsOf(STEPS, kiosk),
});

export function Kiosk() {
  const record = useRecord<KioskSetting>(() => GET_KIOSK_ACTION());
  const steps = useSavedSettings(record.data, (change) => saveSteps(changing(change)), { delay: 500 });

  const upload = (action: typeof UPLOAD_KIOSK_LOGO_ACTION) => async (photo: PickedPhoto) => {
    if (!record.data) return;
    const file = { uri: photo.path, type: 'image/jpeg', name: 'kiosk.jpeg' };
    const { status, data } = await sendForm(action, toForm({ file, id: record.data.id }));
    if (status) record.replace(data);
  };

  return (
    <Page record={record} onRefresh={record.reload}>
      <PictureCard
        title={language.logo}
        uri={record.data?.logo}
        size={{ width: 120, height: 120 }}
        resizeMode="contain"
        onUpload={upload(UPLOAD_KIOSK_LOGO_ACTION)}
      />
      <PictureCard
        title={language.banner}
        uri={record.data?.banner}
        size={{ width: '100%', height: 150 }}
        onUpload={upload(UPLOAD_KIOSK_BANNER_ACTION)}
      />
      <Shadowed style={{ borderRadius: 10, paddingHorizontal: SPACE.l, paddingVertical: SPACE.s }}>
        <SwitchList rows={STEPS} flag={steps.flag} />
      </Shadowed>
    </Page>
  );
}
