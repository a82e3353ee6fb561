import { DELETE_ATTENDANCE_SHIFT_ACTION, UPDATE_ATTENDANCE_SHIFT_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { ShiftFields, type ShiftForm } from './ShiftFields';

export function DetailShift() {
  const { id, name, start_time, end_time } = useParams('STAFF_NAVIGATOR', 'DETAIL_SHIFT_SCREEN');
  const draft = useDraft<ShiftForm>({
    name: name ?? '',
    start_time: start_time ?? '',
    end_time: end_time ?? '',
  });
  return (
    <FormScreen
      onSave={
        draft.isChanged && draft.values.name.trim()
          ? () => UPDATE_ATTENDANCE_SHIFT_ACTION(draft.values, id)
          : undefined
      }
    >
      <ShiftFields draft={draft} />
      <DeleteRecord
        question={`${language.confirm_delete_shift} "${name}"?`}
        onDelete={() => DELETE_ATTENDANCE_SHIFT_ACTION(id)}
      />
    </FormScreen>
  );
}
