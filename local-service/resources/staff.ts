import { ok, refuse } from '../engine/responses';
import { showDate } from '../engine/dates';
import { settings, special, table, view, type TableRules } from '../engine/declare';
import { withTexts } from '../engine/display';
import { flag } from '../engine/lists';
import { sortRows } from '../engine/query';
import { byId, findOr404 } from '../engine/relations';
import { listRows, showRow } from '../engine/tables';
import type { Call, Row } from '../engine/types';
import { storeUpload, OWN_ORIGIN } from '../engine/uploads';
import { RIGHT_NAMES } from '../seed/rightNames';
import { defaultRights, deriveParents, ROLES } from '../seed/rights';
import { ROLE_NAMES } from '../seed/stores';

const roleOf = (call: Call): Row => {
  const own = call.db
    .rows('membership')
    .find((row) => row.user_id === call.user.id && row.store_id === call.store.id);
  return call.db.get('rights', call.query.role_id ?? own?.role_id, call.store);
};

const named = (call: Call, nodes: Row[]): Row[] =>
  nodes.map((node) => ({
    ...node,
    name: call.say(...RIGHT_NAMES[node.key]!),
    child: named(call, node.child),
  }));

const granted = (access: unknown) =>
  Array.isArray(access) ? access.map((entry) => entry.name ?? entry) : String(access ?? '').split(',');

function changeRights(call: Call) {
  const role = roleOf(call);
  const walk = (nodes: Row[]) => {
    for (const node of nodes) {
      const change = call.list.find((entry) => entry.id_key === node.id_key && entry.key === node.key);
      if (change)
        for (const access of node.accesses)
          if (!access.lock) access.can_access = granted(change.access).includes(access.name) ? 1 : 0;
      walk(node.child);
    }
  };
  walk(role.tree);
  return ok(named(call, deriveParents(role.tree)));
}

const roles = (call: Call) =>
  ROLES.map((id, index) => ({ id, name: call.say(...ROLE_NAMES[id]!), view_order: index + 1 })).filter(
    ({ id }) => call.path !== '/staffs/getrole' || id !== 'OW',
  );

/** Grouped by role; roles without accounts are omitted. */
const listStaff = (call: Call) => {
  const groups = roles(call).map((role) => ({
    ...role,
    users: call.rows('staff').filter((row) => row.role_id === role.id),
  }));
  return ok(
    sortRows(
      groups.filter((group) => group.users.length),
      call.query,
    ),
    { meta: {} },
  );
};

const account: TableRules = {
  read: ({ password: _password, ...fields }, _call, before) => ({
    ...(before
      ? {}
      : { photo: `${OWN_ORIGIN}/pictures/person/${encodeURIComponent(fields.name ?? '')}.svg` }),
    ...fields,
  }),
};

const ANGLES: [string, [string, string]][] = [
  ['front', ['Menghadap depan', 'Face forward']],
  ['right', ['Menghadap kanan', 'Face right']],
  ['left', ['Menghadap kiri', 'Face left']],
  ['above', ['Menghadap atas', 'Face up']],
  ['below', ['Menghadap bawah', 'Face down']],
];

const dayName = (day: Row | undefined, call: Call) => day && call.say(day.name, day.name_en);

const employee: TableRules = {
  search: ['name', 'department'],
  sort: '-id',
  show: (row, call) => ({
    faces: undefined,
    advance_shift: (row.advance_shift ?? []).map(({ day_id, shift_id }: Row) => ({
      day_id,
      day_name: dayName(byId(call, 'getdays', day_id), call),
      shift: shift_id.map((id: number) => ({
        shift_id: id,
        name: byId(call, 'attendance/shift', id)?.name,
      })),
    })),
    face_photos: ANGLES.map(
      ([angle, label]) =>
        row.faces.find((face: Row) => face.angle === angle) ?? {
          angle,
          label: call.say(...label),
          url_photo: `${OWN_ORIGIN}/img/staff_face/${angle}.png`,
        },
    ),
  }),
  read: ({ face_files, file_name, password: _password, ...fields }, _call, before) => {
    // Sending the current photo's file name leaves the photo unchanged.
    const photo =
      file_name && !decodeURIComponent(before?.photo ?? '').endsWith(`/${file_name}`)
        ? { photo: `${OWN_ORIGIN}/uploads/${file_name}`, photo_md: `${OWN_ORIGIN}/uploads/${file_name}` }
        : {};
    const faces = (face_files ?? []).map((face: Row, index: number) => ({
      id: index + 1,
      angle: face.angle,
      label: face.label,
      url_photo: `${OWN_ORIGIN}/uploads/${face.file_name}`,
    }));
    return before
      ? { ...fields, ...photo }
      : { pin: '', is_personnel: 0, photo: '', photo_md: '', advance_shift: [], ...fields, ...photo, faces };
  },
};

const minutes = (time: string) =>
  /^\d\d:\d\d/.test(time ?? '') ? Number(time.slice(0, 2)) * 60 + Number(time.slice(3, 5)) : null;
const spell = (call: Call, total: number) =>
  call.say(
    `${Math.floor(total / 60)} jam ${total % 60} menit`,
    `${Math.floor(total / 60)} h ${total % 60} min`,
  );

/** Lateness, early leave and overtime are computed from the shift. An end before the start is on the next day. */
const presence: TableRules = {
  search: ['employee_name', 'note', 'shift_name'],
  date: 'date',
  sort: '-date',
  show: (row, call) => {
    const shift = byId(call, 'attendance/shift', row.shift_id);
    const [come, go] = [minutes(row.time_coming), minutes(row.time_going)];
    const [start, end] = [minutes(shift?.start_time), minutes(shift?.end_time)];
    const over = (a: number | null, b: number | null) => (a === null || b === null ? 0 : Math.max(0, a - b));
    const [time_late, time_earlier, overtime] = [over(come, start), over(start, come), over(go, end)];
    return {
      employee_name: byId(call, 'attendance/employee', row.employee_id)?.name ?? '',
      shift_name: shift?.name ?? '',
      fshift_datetime: shift ? `${shift.name} (${shift.start_time} - ${shift.end_time})` : '',
      fdatetime: `${showDate(row.date, call.language)},${row.time_coming || '-'}`,
      time_late,
      time_earlier,
      overtime,
      ftime_late: spell(call, time_late),
      ftime_earlier: spell(call, time_earlier),
      fovertime: spell(call, overtime),
      fduration: come !== null && go !== null ? spell(call, (go - come + 1440) % 1440) : '-',
    };
  },
};

/** This endpoint takes its sort order as one `sort_<column>` parameter per column. */
function listPresences(call: Call) {
  const order = ['date', 'employee_name']
    .filter((column) => call.query[`sort_${column}`])
    .flatMap((column, place) => [
      [`sort_column[${place}]`, column],
      [`sort_type[${place}]`, call.query[`sort_type_${column}`]],
    ]);
  const query = { ...call.query, ...Object.fromEntries(order) };
  return listRows('attendance/presence', presence, { ...call, query });
}

const device: TableRules = {
  ignore: ['show_logs'],
  show: (row, call) => ({
    device_status_label: Number(row.device_status)
      ? call.say('Aktif', 'Active')
      : call.say('Nonaktif', 'Inactive'),
    attendance_log: row.last_log ? [withTexts({ date: row.last_log }, call.language)] : [],
  }),
};

const saveFace = (call: Call) => {
  const { employee_id, angle } = call.body;
  const file = storeUpload(call);
  const row = findOr404(call, 'attendance/employee', employee_id);
  const label = ANGLES.find(([name]) => name === angle)?.[1] ?? ['', ''];
  row.faces = [
    ...row.faces.filter((face: Row) => face.angle !== angle),
    { id: file.id, angle, label: call.say(label[0]!, label[1]!), url_photo: file.url },
  ];
  return ok({ id: file.id, url_file: file.url });
};

export const staff = [
  special('GET /permission/v2', (call) => ok(named(call, roleOf(call).tree))),
  special('GET /permission/list', (call) => ok(named(call, roleOf(call).tree))),
  special('POST /permission/v2/update', changeRights),
  special('PUT /permission/multipleupdate', changeRights),
  special('POST /permission/v2/settodefault', (call) => {
    const role = roleOf(call);
    role.tree = defaultRights(String(role.id));
    return ok(named(call, role.tree));
  }),

  view('/staffs', 'staff', { ...account, writes: true }),
  special('GET /staffs', listStaff),
  special('GET /staffs/getrole', (call) => ok(sortRows(roles(call), call.query), { meta: {} })),
  view('/storeusers', 'staff', { search: ['name', 'email'] }),

  table('/attendance/employee', employee),
  special('POST /attendance/employee/uploadonly', (call) => ok([storeUpload(call)])),
  special('POST /face/upload_only', (call) => ok(storeUpload(call))),
  special('POST /face/upload', saveFace),
  table('/attendance/shift'),
  settings('/attendance/setting', 'attendance'),
  table('/attendance/presence', presence),
  special('GET /attendance/presence', listPresences),
  table('/getdays', { show: (day, call) => ({ name: dayName(day, call) }) }),

  table('/pos-device-bystore', device),
  view('/store-device', 'pos-device-bystore', { ...device, writes: true }),
  view('/upt-device', 'pos-device-bystore', { ...device, writes: true }),
  special('DELETE /del-device', (call) => {
    const row = call
      .rows('pos-device-bystore')
      .find((entry) => entry.device_status && entry.serial === (call.headers.device ?? call.body.serial));
    if (!row) return refuse(404, call.say('Perangkat tidak ditemukan', 'Device not found'));
    row.device_status = flag(call.body.device_status);
    return ok(showRow(row, device, call));
  }),
];
