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
  useMay,
  useRecord,
  useReturnToList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import { useSelectedStore } from '@/state/hooks';
import type { Id } from '@/state/records';
import { toFlag } from '@/utils';

const valuesOf = (setting?: DepositSettingRecord) => ({
  is_deposit_active: toFlag(setting?.is_deposit_active),
  on_hold_balance: Number(setting?.on_hold_deposit_rate) || 0,
});

const saveSetting = update(UPDATE_DEPOSIT_SETTING_ACTION, {
  read: ({ id }: { id: Id }) => GET_DEPOSITS_SETTING_ACTION(id),
  values: valuesOf,
  body: ({ is_deposit_active, on_hold_balance }, { url_id }) => ({
    is_deposit_active: String(is_deposit_active),
    keyword: url_id,
    on_hold_balance,
    type: 'url_id',
  }),
});

export function DepositSetting() {
  const toDeposits = useReturnToList('DEPOSIT_SCREEN');
  const { store_id: id = '' } = useSelectedStore();
  const record = useRecord<DepositSettingRecord>(() => GET_DEPOSITS_SETTING_ACTION(id));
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
      onSave={() => saveSetting(draft, { id })}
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
