import { useState } from 'react';
import type { OnlineOrderDayRecord, TimeWindow } from '@/actions/ServiceFacade';
import { SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import { slotsOf, type Slot } from '../schedule/times';
import { TimesEditor } from '../schedule/TimesEditor';

type Props = {
  day: OnlineOrderDayRecord<TimeWindow>;
  isLocked: boolean;
  onSave: (slots: Slot[]) => Promise<{ status: boolean }>;
  onClose: () => void;
};

export function DayTimes({ day, isLocked, onSave, onClose }: Props) {
  const [slots, setSlots] = useState(() => slotsOf(day.times));
  return (
    <SheetForm title={day.day_name} isLocked={isLocked} onSave={() => onSave(slots)} onClose={onClose}>
      <TimesEditor
        slots={slots}
        onChange={setSlots}
        isLocked={isLocked}
        addTitle={language.modOnlineOrder.addMore}
      />
    </SheetForm>
  );
}
