import {
  DELETE_ATTENDANCE_SHIFT_ACTION,
  GET_ATTENDANCE_SHIFT_ACTION,
  UPDATE_ATTENDANCE_SHIFT_ACTION,
  type ShiftRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { ShiftFields, type ShiftForm } from './ShiftFields';

const formOf = ({ name, start_time = null, end_time = null }: ShiftRecord): ShiftForm => ({
  name: name ?? '',
  start_time,
  end_time,
});

const saveShift = update(UPDATE_ATTENDANCE_SHIFT_ACTION, {
  read: (id: Id) => readRow(GET_ATTENDANCE_SHIFT_ACTION, id),
  values: formOf,
  choices: [['start_time', 'end_time']],
});

export function DetailShift() {
  const shift = useParams('STAFF_NAVIGATOR', 'DETAIL_SHIFT_SCREEN');
  const { id, name } = shift;
  const draft = useDraft(formOf(shift));
  return (
    <FormScreen onSave={draft.isChanged && draft.values.name.trim() ? () => saveShift(draft, id) : undefined}>
      <ShiftFields draft={draft} />
      <DeleteRecord
        question={`${language.confirm_delete_shift} "${name}"?`}
        onDelete={() => DELETE_ATTENDANCE_SHIFT_ACTION(id)}
      />
    </FormScreen>
  );
}
