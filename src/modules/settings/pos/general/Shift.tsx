import { GET_POS_SHIFT_ACTION, UPDATE_POS_SHIFT_ACTION, type PosShiftRecord } from '@/actions/ServiceFacade';
import { Input, SettingsScreen, SwitchLabel, useDraft, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import { toFlag } from '@/utils';
import { ForVersion2 } from './ForVersion2';

const formOf = (record?: PosShiftRecord) => ({
  with_shift: toFlag(record?.with_shift),
  shift_start_cash: Number(record?.shift_start_cash) || 0,
  pos_hide_closing_expected_amount: toFlag(record?.pos_hide_closing_expected_amount),
});

const saveShift = update(UPDATE_POS_SHIFT_ACTION, { read: () => GET_POS_SHIFT_ACTION(), values: formOf });

export function Shift() {
  const record = useRecord<PosShiftRecord>(GET_POS_SHIFT_ACTION);
  const draft = useDraft(formOf(record.data));
  return (
    <SettingsScreen
      title={language.shift}
      record={record}
      draft={draft}
      // With no stored amount, the 0 on screen has yet to be saved.
      isIncomplete={record.data?.shift_start_cash == null}
      onSave={() => saveShift(draft)}
    >
      <ForVersion2 />
      <SwitchLabel label={language.enableShift} {...draft.flag('with_shift')} />
      <Input title={language.initialCash} decimal currency {...draft.text('shift_start_cash')} />
      <SwitchLabel
        label={language.closingShift}
        desc={language.hide_total_closing_shift}
        {...draft.flag('pos_hide_closing_expected_amount')}
      />
    </SettingsScreen>
  );
}
