import type {
  AdvanceShiftDay,
  AttendanceEmployeeRecord,
  EmployeeBody,
  PlannedShift,
} from '@/actions/ServiceFacade';
import type { Flag, Id } from '@/state/records';
import { generateRandomChar, isEmail, plainText, sameId, toFlag } from '@/utils';

/** A day with the shifts that an employee works on it. */
export type PlanDay = { id?: Id; name: string; shifts: PlannedShift[] };

export type EmployeeForm = {
  name: string;
  department: string;
  pin: string;
  email: string;
  password: string;
  use_advance_shift: Flag;
  /** The days that were changed; the others are as they are stored. */
  planned: Record<string, PlannedShift[]>;
  /** Of a profile photo that was sent just now. */
  photo?: { file_name?: string; url?: string };
};

export const newPin = () => generateRandomChar({ text: false });

export const formOf = (employee?: AttendanceEmployeeRecord): EmployeeForm => ({
  name: employee?.name ?? '',
  department: employee?.department ?? '',
  pin: employee?.pin ?? '',
  email: employee?.email ?? '',
  password: '',
  use_advance_shift: toFlag(employee?.use_advance_shift),
  planned: {},
});

export const shiftId = ({ id, shift_id }: PlannedShift) => id ?? shift_id;

const dayOf = ({ day_id, id, name, day_name, shift }: AdvanceShiftDay): PlanDay => ({
  id: day_id ?? id,
  name: name ?? day_name ?? '',
  shifts: shift ?? [],
});

/** The days of the week, each with its shifts; the service may store only those that have any. */
export function planOf(
  days: readonly { id: Id; name: string }[],
  stored?: readonly AdvanceShiftDay[] | null,
  planned: EmployeeForm['planned'] = {},
): PlanDay[] {
  const known = (stored ?? []).map(dayOf);
  const week = [
    ...days.map((day) => ({ ...day, shifts: known.find(({ id }) => sameId(id, day.id))?.shifts ?? [] })),
    ...known.filter((day) => !days.some(({ id }) => sameId(id, day.id))),
  ];
  return week.map((day) => ({ ...day, shifts: planned[String(day.id)] ?? day.shifts }));
}

/** Where the service has put the photo, it ends with the name of the file. */
const fileNameOf = (address?: string | null) => plainText(address?.split(/[?#]/)[0]?.split('/').pop() ?? '');

/** What both kinds of employee have in common. */
export function bodyOf(
  form: EmployeeForm,
  plan: readonly PlanDay[],
  employee?: AttendanceEmployeeRecord,
): EmployeeBody {
  const file_name = form.photo?.file_name ?? fileNameOf(employee?.photo);
  return {
    name: form.name,
    department: form.department,
    ...(file_name && { file_name }),
    use_advance_shift: form.use_advance_shift,
    advance_shift: plan
      .filter(({ shifts }) => shifts.length > 0)
      .map(({ id, shifts }) => ({ day_id: id, shift_id: shifts.map(shiftId) })),
  };
}

/** How the employee clocks in: with a PIN, or with an account that keeps its password unless a new one is typed. */
export function credentialsOf(form: EmployeeForm, isPersonnel: boolean, employee?: AttendanceEmployeeRecord) {
  const { pin, email, password } = form;
  if (!isPersonnel) return { pin };
  if (!employee) return { email, password, is_personnel: 1 as const };
  return { ...(pin && { pin }), email, ...(password && { password }) };
}

const SHORTEST_PASSWORD = 6;

/** Whether a form can be sent; a stored account keeps its password unless a new one is typed. */
export function isComplete(form: EmployeeForm, isPersonnel: boolean, isStored: boolean) {
  const hasAccount = isEmail(form.email) && (isStored || form.password.length >= SHORTEST_PASSWORD);
  return form.name !== '' && form.department !== '' && (!isPersonnel || hasAccount);
}
