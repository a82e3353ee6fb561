import { config } from '@/actions/ServiceFacade';
import { screen, TabShell, useRights } from '@/components/SharedComponents';
import { language } from '@/languages';

const employees = screen(() => import('./employees/AttendanceEmployeeList'), 'AttendanceEmployeeList');
const shifts = screen(() => import('./shifts/ShiftList'), 'ShiftList');
const presences = screen(() => import('./presence/Presence'), 'Presence');
const devices = screen(() => import('./devices/AttendanceDeviceList'), 'AttendanceDeviceList');
const setting = screen(() => import('./setting/AttendanceSetting'), 'AttendanceSetting');

export function Attendance() {
  const can = useRights();
  const sees = (module: string) => can({ permission: { module, feature: 'index' } });
  const { staff, shift, attandance, device, setting: settings } = language;
  return (
    <TabShell
      tabs={[
        { name: 'STAFF_SCREEN', title: staff, screen: employees, shown: sees('attendance_employee') },
        { name: 'SHIFT_SCREEN', title: shift, screen: shifts, shown: sees('attendance_shift') },
        { name: 'PRESENCE_SCREEN', title: attandance, screen: presences, shown: sees('attendance_precence') },
        { name: 'DEVICE_SCREEN', title: device, screen: devices, shown: sees('attendance_devices') },
        {
          name: 'SETTING_SCREEN',
          title: settings,
          screen: setting,
          shown: !config.PUBLISHED && sees('attendance_setting'),
        },
      ]}
    />
  );
}
