import type {
  AdvanceShiftDay,
  AttendanceEmployeeRecord,
  EmployeeBody,
  PlannedShift,
} from '@/actions/ServiceFacade';
import type { Flag, Id } from '@/state/records';
import { generateRandomChar, isEmail, plainText, sameId, toFlag } from '@/utils';

export type Weekday = { id: Id; name: string };

export type PlanDay = { id?: Id; name: string; shifts: PlannedShift[] };

export type EmployeeForm = {
  name: string;
  department: string | null;
  pin: string;
  email: string;
  password: string;
  use_advance_shift: Flag;
  /** Edited days only; the others keep their stored shifts. */
  planned: Record<string, PlannedShift[]>;
  /** A newly uploaded profile photo. */
  photo?: { file_name?: string; url?: string };
};

export const newPin = () => generateRandomChar({ text: false });

export const employeeFormOf = (employee?: AttendanceEmployeeRecord): EmployeeForm => ({
  name: employee?.name ?? '',
  department: employee?.department ?? null,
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

/** All weekdays with their shifts; the service may store only the days that have any. */
export function planOf(
  days: readonly Weekday[],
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

const fileNameOf = (address?: string | null) => plainText(address?.split(/[?#]/)[0]?.split('/').pop() ?? '');

type Context = { isPersonnel: boolean; days: readonly Weekday[] };

export function employeeBody(
  form: EmployeeForm,
  { isPersonnel, days }: Context,
  employee?: AttendanceEmployeeRecord,
): EmployeeBody {
  const file_name = form.photo?.file_name ?? fileNameOf(employee?.photo);
  return {
    name: form.name,
    department: form.department,
    ...(file_name && { file_name }),
    use_advance_shift: form.use_advance_shift,
    advance_shift: planOf(days, employee?.advance_shift, form.planned)
      .filter(({ shifts }) => shifts.length > 0)
      .map(({ id, shifts }) => ({ day_id: id, shift_id: shifts.map(shiftId) })),
    ...credentialsOf(form, isPersonnel, employee),
  };
}

/** A PIN, or a personnel account whose password is sent only if a new one was typed. */
function credentialsOf(form: EmployeeForm, isPersonnel: boolean, employee?: AttendanceEmployeeRecord) {
  const { pin, email, password } = form;
  if (!isPersonnel) return { pin };
  if (!employee) return { email, password, is_personnel: 1 as const };
  return { ...(pin && { pin }), email, ...(password && { password }) };
}

export const isTooShort = (password: string) => password.length < 6;

/** Employees can be stored without a department, and need none to be changed. */
export const needsDepartment = (stored?: AttendanceEmployeeRecord) => !stored || Boolean(stored.department);

/** The service judges the new password of a stored account. */
export function isEmployeeComplete(
  form: EmployeeForm,
  isPersonnel: boolean,
  stored?: AttendanceEmployeeRecord,
) {
  const hasAccount = isEmail(form.email) && (stored || !isTooShort(form.password));
  return Boolean(form.name && (form.department || !needsDepartment(stored)) && (!isPersonnel || hasAccount));
}
