import { ADD_ATTENDANCE_STAFF_ACTION } from '@/actions/ServiceFacade';
import { employeeBody } from './employee';
import { EmployeeEditor } from './EmployeeEditor';
import { useNewFaces } from './faces';

function NewEmployee({ isPersonnel }: { isPersonnel: boolean }) {
  const { files, ...faces } = useNewFaces();
  return (
    <EmployeeEditor
      isPersonnel={isPersonnel}
      faces={faces}
      onSave={({ values }, days) =>
        ADD_ATTENDANCE_STAFF_ACTION({ ...employeeBody(values, { isPersonnel, days }), face_files: files })
      }
    />
  );
}

/** A new employee who clocks in on the store's devices. */
export const FormStaffAttendance = () => <NewEmployee isPersonnel={false} />;

/** A new employee who clocks in on their own phone. */
export const FormStaffAttendancePersonnel = () => <NewEmployee isPersonnel />;
