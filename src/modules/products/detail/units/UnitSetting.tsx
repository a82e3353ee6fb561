import { UPDATE_PRODUCT_UNIT_SETTING_ACTION } from '@/actions/ServiceFacade';
import {
  Modal,
  EmptyOrError,
  SheetForm,
  SwitchLabel,
  useDraft,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Flag, Id } from '@/state/records';

type Setting = { dynamic_uom_prices: Flag };
type Props = { productId: Id; setting: LoadedRecord<Setting>; onClose: () => void };

export const UnitSetting = ({ isVisible, ...form }: Props & { isVisible: boolean }) => (
  <Modal isVisible={isVisible} onClose={form.onClose} onBackdropPress={() => undefined} backdropOpacity={0.4}>
    <SettingForm {...form} />
  </Modal>
);

function SettingForm({ productId, setting, onClose }: Props) {
  const draft = useDraft<Setting>({ dynamic_uom_prices: setting.data?.dynamic_uom_prices ?? 0 });
  const isKnown = setting.data !== undefined;

  const save = () => UPDATE_PRODUCT_UNIT_SETTING_ACTION({ product_id: productId, ...draft.values });

  return (
    <SheetForm title={language.unit_setting} onSave={draft.isChanged ? save : undefined} onClose={onClose}>
      {setting.phase === 'failed' || setting.hasReloadFailed ? (
        <EmptyOrError text={language.loadFailed} onRetry={setting.reload} />
      ) : (
        <SwitchLabel
          label={language.auto_price}
          desc={language.desc_setting}
          disabled={!isKnown}
          {...draft.flag('dynamic_uom_prices')}
        />
      )}
    </SheetForm>
  );
}
