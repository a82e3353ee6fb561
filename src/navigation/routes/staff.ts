import type { StaffAccountRecord } from '@/actions/staff';
import type { Id } from '@/state/records';
import { later, screen } from '../screen';
import { makeStack } from '../table';
import type { Add, Fields, Shown } from './params';

export type StaffRoutes = {
  ADD_STAFF_SCREEN: Add;
  ADD_STAFF_ATTENDANCE_SCREEN: Add;
  ADD_STAFF_ATTENDANCE_PERSONNEL_SCREEN: Add;
  DETAIL_STAFF_SCREEN: Shown<StaffAccountRecord> & { role_id: Id; role_name: string };
  DETAIL_STAFF_ATTENDANCE_SCREEN: Shown;
  DETAIL_STAFF_ATTENDANCE_PERSONNEL_SCREEN: Shown;
  ADD_SHIFT_SCREEN: Add;
  ADD_PRESENCE_SCREEN: Add;
  DETAIL_SHIFT_SCREEN: Shown;
  DETAIL_PRESENCE_SCREEN: Shown;
  DETAIL_PRESENCE_POS_SCREEN: Shown;
  DETAIL_PRESENCE_ATTENDANCE_SCREEN: Shown;
  DETAIL_PRESENCE_PERSONNEL_SCREEN: Shown;
  DETAIL_SETTING_MAP_SCREEN: { initialRegion?: Fields; onSelectLocation(place: unknown): void };
};

/** Staff and their attendance. */
export const StaffNavigator = makeStack<StaffRoutes>({
  ADD_STAFF_SCREEN: {
    screen: screen(() => import('@/modules/staff/AddStaff'), 'AddStaff'),
    header: 'form',
    title: 'addStaff',
  },
  ADD_STAFF_ATTENDANCE_SCREEN: { screen: later, header: 'form', title: 'addStaff' },
  ADD_STAFF_ATTENDANCE_PERSONNEL_SCREEN: { screen: later, header: 'form', title: 'addStaff' },
  DETAIL_STAFF_SCREEN: {
    screen: screen(() => import('@/modules/staff/DetailStaff'), 'DetailStaff'),
    header: 'detail',
  },
  DETAIL_STAFF_ATTENDANCE_SCREEN: { screen: later, header: 'detail' },
  DETAIL_STAFF_ATTENDANCE_PERSONNEL_SCREEN: { screen: later, header: 'detail' },
  ADD_SHIFT_SCREEN: { screen: later, header: 'form', title: 'addShift' },
  ADD_PRESENCE_SCREEN: { screen: later, header: 'form', title: 'addPresence' },
  DETAIL_SHIFT_SCREEN: { screen: later, header: 'detail', title: 'changeShift' },
  DETAIL_PRESENCE_SCREEN: { screen: later, header: 'detail', title: 'changePresence' },
  DETAIL_PRESENCE_POS_SCREEN: { screen: later, header: 'detail', title: 'changePresence' },
  DETAIL_PRESENCE_ATTENDANCE_SCREEN: { screen: later, header: 'detail', title: 'changePresence' },
  DETAIL_PRESENCE_PERSONNEL_SCREEN: { screen: later, header: 'detail', title: 'changePresence' },
  DETAIL_SETTING_MAP_SCREEN: { screen: later },
});
