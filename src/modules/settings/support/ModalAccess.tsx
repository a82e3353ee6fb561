import { useState } from 'react';
import { Text } from 'react-native';
import {
  ADD_SUPPORT_ACCESS_ACTION,
  UPDATE_SUPPORT_ACCESS_ACTION,
  type SupportAccessGrant,
} from '@/actions/ServiceFacade';
import { Input, SheetForm, SwitchBar, SwitchLabel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';

type Props = {
  /** The active grant, which can be edited or revoked. */
  current?: SupportAccessGrant;
  onClose: () => void;
  onSaved: () => void;
};

const DAYS = [1, 7, 30];

export function ModalAccess({ current, onClose, onSaved }: Props) {
  const { modGlobal, modSetting } = language;
  const [isGiven, setGiven] = useState(Boolean(current));
  const [length, setLength] = useState(Math.max(0, DAYS.indexOf(Number(current?.access_day))));
  const [note, setNote] = useState(current?.note ?? null);

  async function save() {
    const today = formatWithLocale(new Date());
    const result = current
      ? await UPDATE_SUPPORT_ACCESS_ACTION(
          {
            access_day: current.access_day,
            note,
            start_date: current.start_date,
            ...(!isGiven && { end_date: today, status: 0 }),
          },
          current.id,
        )
      : await ADD_SUPPORT_ACCESS_ACTION({
          access_day: DAYS[length] ?? 1,
          note,
          start_date: today,
          status: 1,
        });
    if (result.status) onSaved();
    return result;
  }

  return (
    <SheetForm
      title={modSetting.grantAccess}
      onSave={current || isGiven ? save : undefined}
      onClose={onClose}
    >
      <SwitchLabel label={modSetting.grantAccess} value={isGiven} onSwitch={setGiven} />
      <Text style={TextStyles.regular14GreyDark}>{modSetting.agreement}</Text>
      <SwitchBar
        title={modSetting.chooseDuration}
        bars={[modSetting.oneDay, modSetting.oneWeek, modSetting.oneMonth]}
        index={length}
        onChange={setLength}
        disabled={Boolean(current) || !isGiven}
      />
      <Input
        multiline
        title={modGlobal.notes}
        value={note ?? ''}
        onChangeText={setNote}
        disabled={!isGiven}
      />
    </SheetForm>
  );
}
