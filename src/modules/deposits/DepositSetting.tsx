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
  saveLatest,
  SwitchLabel,
  useDraft,
  useMay,
  useRecord,
  useReturnToList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { toFlag } from '@/utils';

const valuesOf = (setting?: DepositSettingRecord) => ({
  is_deposit_active: toFlag(setting?.is_deposit_active),
  on_hold_balance: Number(setting?.on_hold_deposit_rate) || 0,
});

export function DepositSetting() {
  const toDeposits = useReturnToList('DEPOSIT_SCREEN');
  const store_id = useSelectedStore().store_id;
  const read = () => GET_DEPOSITS_SETTING_ACTION(store_id ?? '');
  const record = useRecord<DepositSettingRecord>(read);
  const draft = useDraft(valuesOf(record.data));
  const isLocked = !useMay('deposit')('update');
  const { modDeposit } = language;
  const means = draft.values.is_deposit_active
    ? [modDeposit.ifYes1, modDeposit.ifYes2, modDeposit.ifYes3]
    : [modDeposit.ifNo1, modDeposit.ifNo2, modDeposit.ifNo3];
  return (
    <FormScreen
      record={record}
      isLocked={isLocked}
      onSave={() =>
        saveLatest(read, (latest) => {
          const { is_deposit_active, on_hold_balance } = draft.over(valuesOf(latest));
          return UPDATE_DEPOSIT_SETTING_ACTION({
            is_deposit_active: String(is_deposit_active),
            keyword: latest.url_id,
            on_hold_balance,
            type: 'url_id',
          });
        })
      }
      onSaved={toDeposits}
    >
      <FormSection title={modDeposit.depoWithheld}>
        <Input
          decimal
          currency
          title={modDeposit.withheldAmount}
          disabled={isLocked}
          {...draft.text('on_hold_balance')}
        />
        <Notice text={modDeposit.withheldDesc} />
      </FormSection>
      <FormSection title={modDeposit.depoReport}>
        <SwitchLabel
          label={modDeposit.depoReportDesc}
          disabled={isLocked}
          {...draft.flag('is_deposit_active')}
        />
        <Notice text={means.join('\n')} />
      </FormSection>
    </FormScreen>
  );
}
