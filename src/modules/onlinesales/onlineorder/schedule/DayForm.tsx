import { useState, type ComponentProps } from 'react';
import type { DeliveryTime, OnlineOrderDayRecord, TimeWindow } from '@/actions/ServiceFacade';
import { FormScreen, SwitchLabel } from '@/components/SharedComponents';
import { scheduleDay, isOpenDay, slotsOf, type Slot } from './times';
import { TimesEditor } from './TimesEditor';

type Props = Pick<ComponentProps<typeof TimesEditor>, 'isLocked' | 'addTitle' | 'breakName' | 'maxSlots'> & {
  day: OnlineOrderDayRecord<DeliveryTime | TimeWindow>;
  /** The default slot for a day that has none. */
  usual: Slot;
  label: string;
  onSave: (day: ReturnType<typeof scheduleDay>) => Promise<{ status: boolean }>;
  reload?: () => void;
};

export function DayForm({ day, usual, label, onSave, reload, ...editor }: Props) {
  const [isEnabled, setEnabled] = useState(isOpenDay(day));
  const [slots, setSlots] = useState(day.times?.length ? slotsOf(day.times) : [usual]);
  return (
    <FormScreen
      onSave={() => onSave(scheduleDay(day.day_id, isEnabled, slots))}
      isLocked={editor.isLocked}
      reload={reload}
    >
      <SwitchLabel label={label} value={isEnabled} onSwitch={setEnabled} disabled={editor.isLocked} />
      <TimesEditor slots={slots} onChange={setSlots} {...editor} />
    </FormScreen>
  );
}
