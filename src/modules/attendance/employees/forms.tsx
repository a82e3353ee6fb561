import { ADD_ATTENDANCE_STAFF_ACTION } from '@/actions/ServiceFacade';
import { useParams } from '@/components/SharedComponents';
import { EmployeeEditor } from './EmployeeEditor';
import { useNewFaces } from './faces';

function NewEmployee({ isPersonnel }: { isPersonnel: boolean }) {
  const { reload } = useParams('STAFF_NAVIGATOR', 'ADD_STAFF_ATTENDANCE_SCREEN');
  const { files, ...faces } = useNewFaces();
  return (
    <EmployeeEditor
      isPersonnel={isPersonnel}
      faces={faces}
      reload={reload}
      onSave={(body) => ADD_ATTENDANCE_STAFF_ACTION({ ...body, face_files: files })}
    />
  );
}

/** A new employee who clocks in on the store's devices. */
export const FormStaffAttendance = () => <NewEmployee isPersonnel={false} />;

/** A new employee who clocks in on their own phone. */
export const FormStaffAttendancePersonnel = () => <NewEmployee isPersonnel />;
