import type { DomainSeed } from '../engine/database';
import { addDays, toDate } from '../engine/dates';
import { OWN_ORIGIN } from '../engine/uploads';
import { emailOf, personName, phoneNumber } from './people';
import { defaultRights, ROLES } from './rights';

const DAYS = ['Senin', 'Selasa', 'Rabu', 'Kamis', 'Jumat', 'Sabtu', 'Minggu'];
const DAYS_EN = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
const two = (value: number) => String(value).padStart(2, '0');
const photo = (name: string) => `${OWN_ORIGIN}/pictures/person/${encodeURIComponent(name)}.svg`;

export const staff: DomainSeed = {
  shared: {
    getdays: () =>
      DAYS.map((name, index) => ({ id: index + 1, name, name_en: DAYS_EN[index], view_sort: index + 1 })),
  },
  store: {
    rights: () => ROLES.map((role) => ({ id: role, tree: defaultRights(role) })),
    staff: ({ random }) =>
      [
        { name: 'Dewi Lestari', email: 'owner@zemtak.test', role_id: 'OW', code: '1001', is_server: 0 },
        { name: 'Budi Santoso', email: 'staff@zemtak.test', role_id: 'ST', code: '1002', is_server: 0 },
        { name: 'Rina Kurniawati', email: 'kasir@zemtak.test', role_id: 'PO', code: '1003', is_server: 1 },
        ...['SP', 'PO', 'PO', 'PS', 'SS', 'LW'].map((role_id, index) => {
          const name = personName(random);
          return {
            name,
            email: index % 2 ? '' : emailOf(name),
            role_id,
            code: String(1004 + index),
            is_server: role_id === 'PO' ? 1 : 0,
          };
        }),
      ].map((row) => ({ ...row, mobile: phoneNumber(random), photo: photo(row.name) })),
    'attendance/shift': () =>
      [
        ['Pagi', '07:00', '15:00'],
        ['Siang', '11:00', '19:00'],
        ['Malam', '15:00', '23:00'],
      ].map(([name, start_time, end_time]) => ({ name, start_time, end_time })),
    'attendance/employee': ({ random }) =>
      Array.from({ length: 12 }, (_, index) => {
        const name = personName(random);
        return {
          name,
          department: index ? random.pick(['Barista', 'Dapur', 'Kasir', 'Gudang']) : null,
          pin: String(random.between(100000, 999999)),
          email: emailOf(name),
          is_personnel: index % 4 === 0 ? 1 : 0,
          photo: photo(name),
          photo_md: photo(name),
          use_advance_shift: 0,
          advance_shift: [],
          faces: [],
        };
      }),
    'attendance/presence': ({ random, rows, now }) =>
      Array.from({ length: 14 }, (_, back) => back).flatMap((back) =>
        rows('attendance/employee')
          .filter(() => random.chance(0.7))
          .map((employee) => {
            const shift = random.pick(rows('attendance/shift'));
            const [start, end] = [Number(shift.start_time.slice(0, 2)), Number(shift.end_time.slice(0, 2))];
            const late = random.chance(0.25) ? random.between(3, 40) : 0;
            return {
              employee_id: employee.id,
              shift_id: shift.id,
              date: toDate(addDays(now, -back)),
              time_coming: `${two(late ? start : start - 1)}:${two(late || 60 - random.between(2, 20))}`,
              time_going: back ? `${two(end)}:${two(random.between(0, 30))}` : '',
              note: '',
              source: random.pick(['A', 'E', 'P', '']),
            };
          }),
      ),
    'pos-device-bystore': ({ now }) =>
      [
        ['Tablet Kasir Depan', 'TAB-88213', 1],
        ['Tablet Dapur', 'TAB-88214', 1],
        // Removed, and added again under another name.
        ['Tablet Kasir', 'TAB-88213', 0],
      ].map(([name, serial, device_status], index) => ({
        name,
        serial,
        note: '',
        device_status,
        last_log: toDate(addDays(now, -index)),
      })),
  },
  settings: () => ({
    attendance: {
      location_lat: '-6.2443',
      location_lon: '106.8036',
      address: 'Jl. Wijaya I No. 12, Jakarta Selatan',
      attendance_maximimum_distance: 100,
      attendance_maximimum_distance_active: 1,
      status_desc: '',
    },
  }),
};
