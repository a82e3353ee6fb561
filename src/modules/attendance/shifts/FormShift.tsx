import { ADD_ATTENDANCE_SHIFT_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, useDraft } from '@/components/SharedComponents';
import { ShiftFields, type ShiftForm } from './ShiftFields';

const NEW_SHIFT: ShiftForm = { name: '', start_time: '00:00', end_time: '00:00' };

export function FormShift() {
  const draft = useDraft(NEW_SHIFT);
  return (
    <FormScreen
      onSave={draft.values.name.trim() ? () => ADD_ATTENDANCE_SHIFT_ACTION(draft.values) : undefined}
    >
      <ShiftFields draft={draft} />
    </FormScreen>
  );
}
