import {
  GET_DEPOSITS_SETTING_ACTION,
  UPDATE_DEPOSIT_SETTING_ACTION,
  type DepositSettingRecord,
} from '@/actions/ServiceFacade';
import {
  FormScreen,
  FormSection,
  Input,
  Notice,
  SwitchLabel,
  useDraft,
  useRecord,
  useReturnToList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { toFlag } from '@/utils';

export function DepositSetting() {
  const toDeposits = useReturnToList('DEPOSIT_SCREEN');
  const store_id = useSelectedStore().store_id;
  const record = useRecord<DepositSettingRecord>(() => GET_DEPOSITS_SETTING_ACTION(store_id ?? ''));
  const draft = useDraft({
    is_deposit_active: toFlag(record.data?.is_deposit_active),
    on_hold_balance: Number(record.data?.on_hold_deposit_rate) || 0,
  });
  const { is_deposit_active, on_hold_balance } = draft.values;
  const { modDeposit } = language;
  const means = is_deposit_active
    ? [modDeposit.ifYes1, modDeposit.ifYes2, modDeposit.ifYes3]
    : [modDeposit.ifNo1, modDeposit.ifNo2, modDeposit.ifNo3];
  return (
    <FormScreen
      record={record}
      onSave={() =>
        UPDATE_DEPOSIT_SETTING_ACTION({
          is_deposit_active: String(is_deposit_active),
          keyword: record.data?.url_id,
          on_hold_balance,
          type: 'url_id',
        })
      }
      onSaved={toDeposits}
    >
      <FormSection title={modDeposit.depoWithheld}>
        <Input decimal currency title={modDeposit.withheldAmount} {...draft.text('on_hold_balance')} />
        <Notice text={modDeposit.withheldDesc} />
      </FormSection>
      <FormSection title={modDeposit.depoReport}>
        <SwitchLabel label={modDeposit.depoReportDesc} {...draft.flag('is_deposit_active')} />
        <Notice text={means.join('\n')} />
      </FormSection>
    </FormScreen>
  );
}
