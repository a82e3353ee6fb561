import type { OnlineOrderDayRecord, TimeWindow } from '@/actions/ServiceFacade';
import { SheetForm, useDraft } from '@/components/SharedComponents';
import { dayValues, type SaveDay } from '../schedule/saveDay';
import { TimesEditor } from '../schedule/TimesEditor';

type Props = {
  day: OnlineOrderDayRecord<TimeWindow>;
  isLocked: boolean;
  save: SaveDay;
  onClose: () => void;
};

export function DayTimes({ day, isLocked, save, onClose }: Props) {
  const draft = useDraft(dayValues(day));
  return (
    <SheetForm
      title={day.day_name}
      isLocked={isLocked}
      onSave={() => save(draft, { id: day.day_id })}
      onClose={onClose}
    >
      <TimesEditor
        slots={draft.values.slots}
        onChange={(slots) => draft.set({ slots })}
        isLocked={isLocked}
      />
    </SheetForm>
  );
}
