import type { ComponentProps } from 'react';
import type { DeliveryTime, OnlineOrderDayRecord, TimeWindow } from '@/actions/ServiceFacade';
import { FormScreen, SwitchLabel, useDraft } from '@/components/SharedComponents';
import { dayValues, type SaveDay } from './saveDay';
import type { Slot } from './times';
import { TimesEditor } from './TimesEditor';

type Props = Pick<ComponentProps<typeof TimesEditor>, 'isLocked' | 'addTitle' | 'breakName' | 'maxSlots'> & {
  day: OnlineOrderDayRecord<DeliveryTime | TimeWindow>;
  usual: readonly Slot[];
  label: string;
  save: SaveDay;
};

export function DayForm({ day, usual, label, save, ...editor }: Props) {
  const draft = useDraft(dayValues(day, usual));
  const { isEnabled, slots } = draft.values;
  return (
    <FormScreen onSave={() => save(draft, { id: day.day_id })} isLocked={editor.isLocked}>
      <SwitchLabel
        label={label}
        value={isEnabled}
        onSwitch={(on) => draft.set({ isEnabled: on })}
        disabled={editor.isLocked}
      />
      <TimesEditor slots={slots} onChange={(next) => draft.set({ slots: next })} {...editor} />
    </FormScreen>
  );
}
