import { useState } from 'react';
import { Text } from 'react-native';
import {
  ADD_SUPPORT_ACCESS_ACTION,
  GET_SUPPORT_ACCESS_ACTION,
  UPDATE_SUPPORT_ACCESS_ACTION,
  type SupportAccessGrant,
} from '@/actions/ServiceFacade';
import { Input, SheetForm, SwitchBar, SwitchLabel, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { TextStyles } from '@/theme';
import { formatWithLocale, isOn } from '@/utils';

type Props = {
  /** The active grant, which can be edited or revoked. */
  current?: SupportAccessGrant;
  onClose: () => void;
};

const DAYS = [1, 7, 30];

const grantOf = (grant?: SupportAccessGrant) => ({
  isGiven: isOn(grant?.status),
  note: grant?.note ?? null,
});

const saveGrant = update(UPDATE_SUPPORT_ACCESS_ACTION, {
  read: (id: Id) => readRow(GET_SUPPORT_ACCESS_ACTION, id),
  values: grantOf,
  body: ({ isGiven, note }, { access_day, start_date, status }) => ({
    access_day,
    note,
    start_date,
    ...(!isGiven && isOn(status) && { end_date: formatWithLocale(), status: 0 as const }),
  }),
});

export function ModalAccess({ current, onClose }: Props) {
  const { modGlobal, modSetting } = language;
  const draft = useDraft(grantOf(current));
  const { isGiven, note } = draft.values;
  const [length, setLength] = useState(Math.max(0, DAYS.indexOf(Number(current?.access_day))));

  const save = () =>
    current
      ? saveGrant(draft, current.id)
      : ADD_SUPPORT_ACCESS_ACTION({
          access_day: DAYS[length] ?? 1,
          note,
          start_date: formatWithLocale(),
          status: 1,
        });

  return (
    <SheetForm
      title={modSetting.grantAccess}
      onSave={current || isGiven ? save : undefined}
      onClose={onClose}
    >
      <SwitchLabel
        label={modSetting.grantAccess}
        value={isGiven}
        onSwitch={(on) => draft.set({ isGiven: on })}
      />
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
        onChangeText={(typed) => draft.set({ note: typed })}
        disabled={!isGiven}
      />
    </SheetForm>
  );
}
