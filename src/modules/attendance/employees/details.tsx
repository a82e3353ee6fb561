import {
  DELETE_ATTENDANCE_STAFF_ACTION,
  GET_ATTENDANCE_STAFF_ACTION,
  UPDATE_ATTENDANCE_STAFF_ACTION,
  type AttendanceEmployeeRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, useParams, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { EmployeeEditor } from './EmployeeEditor';
import { useStoredFaces } from './faces';

function StoredEmployee({ isPersonnel }: { isPersonnel: boolean }) {
  const { reload, title: _title, ...listed } = useParams('STAFF_NAVIGATOR', 'DETAIL_STAFF_ATTENDANCE_SCREEN');
  const { id, name } = listed;
  const record = useRecord<AttendanceEmployeeRecord>(() => GET_ATTENDANCE_STAFF_ACTION(id), { key: id });
  const employee = { ...listed, ...record.data };
  const faces = useStoredFaces(employee, reload);
  return (
    <EmployeeEditor
      isPersonnel={isPersonnel}
      employee={employee}
      record={record}
      faces={faces}
      reload={reload}
      onSave={(body) => UPDATE_ATTENDANCE_STAFF_ACTION(body, id)}
    >
      <DeleteRecord
        question={`${language.confirm_delete_staff} "${name}"?`}
        onDelete={() => DELETE_ATTENDANCE_STAFF_ACTION(id)}
      />
    </EmployeeEditor>
  );
}

/** An employee who clocks in on the store's devices. */
export const DetailStaffAttendance = () => <StoredEmployee isPersonnel={false} />;

/** An employee who clocks in on their own phone. */
export const DetailStaffAttendancePersonnel = () => <StoredEmployee isPersonnel />;
