import type { AttendanceEmployeeRecord, PresenceRecord, ShiftRecord } from '@/actions/attendance';
import type { StaffAccountRecord } from '@/actions/staff';
import type { MapRegion } from '@/platform/ui/mapTypes';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Add, Shown } from './params';

export type StaffRoutes = {
  ADD_STAFF_SCREEN: Add;
  ADD_STAFF_ATTENDANCE_SCREEN: Add;
  ADD_STAFF_ATTENDANCE_PERSONNEL_SCREEN: Add;
  DETAIL_STAFF_SCREEN: Shown<StaffAccountRecord> & { role_id: Id; role_name: string };
  DETAIL_STAFF_ATTENDANCE_SCREEN: Shown<AttendanceEmployeeRecord>;
  DETAIL_STAFF_ATTENDANCE_PERSONNEL_SCREEN: Shown<AttendanceEmployeeRecord>;
  ADD_SHIFT_SCREEN: Add;
  ADD_PRESENCE_SCREEN: Add;
  DETAIL_SHIFT_SCREEN: Shown<ShiftRecord>;
  DETAIL_PRESENCE_SCREEN: Shown<PresenceRecord>;
  DETAIL_PRESENCE_POS_SCREEN: Shown<PresenceRecord>;
  DETAIL_PRESENCE_ATTENDANCE_SCREEN: Shown<PresenceRecord>;
  DETAIL_PRESENCE_PERSONNEL_SCREEN: Shown<PresenceRecord>;
  DETAIL_SETTING_MAP_SCREEN: {
    initialRegion?: MapRegion;
    onSelectLocation(region: MapRegion, address: string): void;
  };
};

export const StaffNavigator = makeStack<StaffRoutes>({
  ADD_STAFF_SCREEN: {
    screen: screen(() => import('@/modules/staff/AddStaff'), 'AddStaff'),
    header: 'form',
    title: 'addStaff',
  },
  ADD_STAFF_ATTENDANCE_SCREEN: {
    screen: screen(() => import('@/modules/attendance/employees/forms'), 'FormStaffAttendance'),
    header: 'form',
    title: 'addStaff',
  },
  ADD_STAFF_ATTENDANCE_PERSONNEL_SCREEN: {
    screen: screen(() => import('@/modules/attendance/employees/forms'), 'FormStaffAttendancePersonnel'),
    header: 'form',
    title: 'addStaff',
  },
  DETAIL_STAFF_SCREEN: {
    screen: screen(() => import('@/modules/staff/DetailStaff'), 'DetailStaff'),
    header: 'detail',
  },
  DETAIL_STAFF_ATTENDANCE_SCREEN: {
    screen: screen(() => import('@/modules/attendance/employees/details'), 'DetailStaffAttendance'),
    header: 'detail',
  },
  DETAIL_STAFF_ATTENDANCE_PERSONNEL_SCREEN: {
    screen: screen(() => import('@/modules/attendance/employees/details'), 'DetailStaffAttendancePersonnel'),
    header: 'detail',
  },
  ADD_SHIFT_SCREEN: {
    screen: screen(() => import('@/modules/attendance/shifts/FormShift'), 'FormShift'),
    header: 'form',
    title: 'addShift',
  },
  ADD_PRESENCE_SCREEN: {
    screen: screen(() => import('@/modules/attendance/presence/FormPresence'), 'FormPresence'),
    header: 'form',
    title: 'addPresence',
  },
  DETAIL_SHIFT_SCREEN: {
    screen: screen(() => import('@/modules/attendance/shifts/DetailShift'), 'DetailShift'),
    header: 'detail',
    title: 'changeShift',
  },
  DETAIL_PRESENCE_SCREEN: {
    screen: screen(() => import('@/modules/attendance/presence/details'), 'DetailPresence'),
    header: 'detail',
    title: 'changePresence',
  },
  DETAIL_PRESENCE_POS_SCREEN: {
    screen: screen(() => import('@/modules/attendance/presence/details'), 'DetailPresencePos'),
    header: 'detail',
    title: 'changePresence',
  },
  DETAIL_PRESENCE_ATTENDANCE_SCREEN: {
    screen: screen(() => import('@/modules/attendance/presence/details'), 'DetailPresenceAttendance'),
    header: 'detail',
    title: 'changePresence',
  },
  DETAIL_PRESENCE_PERSONNEL_SCREEN: {
    screen: screen(() => import('@/modules/attendance/presence/details'), 'DetailPresencePersonnel'),
    header: 'detail',
    title: 'changePresence',
  },
  DETAIL_SETTING_MAP_SCREEN: {
    screen: screen(() => import('@/modules/attendance/setting/SettingMap'), 'SettingMap'),
  },
});
