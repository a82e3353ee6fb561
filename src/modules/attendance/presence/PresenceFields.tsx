import {
  GET_ATTENDANCE_SHIFT_ACTION,
  GET_ATTENDANCE_STAFFS_ACTION,
  type AttendanceEmployeeRecord,
  type ShiftRecord,
} from '@/actions/ServiceFacade';
import {
  Icon,
  InputDate,
  InputList,
  InputTime,
  LookupField,
  Pair,
  pickFrom,
  usePagedList,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { PRIMARY_COLOR } from '@/theme';
import { shiftText } from '../clock';

type Chosen = { id?: Id; value?: string } | null;

export type PresenceForm = {
  date: string;
  employee: Chosen;
  shift: Chosen;
  time_coming: string | null;
  time_going: string | null;
  note: string | null;
};

export const presenceBody = ({ employee, shift, date, time_coming, time_going, note }: PresenceForm) => ({
  employee_id: employee?.id,
  date,
  shift_id: shift?.id,
  time_coming,
  time_going,
  note,
});

const employeeText = ({ name, department }: AttendanceEmployeeRecord) =>
  department ? `${name} (${department})` : name;

type Props = { draft: Draft<PresenceForm>; onShift?: (shift: ShiftRecord) => void };

export function WhoAndWhen({ draft, onShift }: Props) {
  const { values, set } = draft;
  const employees = usePagedList(GET_ATTENDANCE_STAFFS_ACTION, {
    query: { sort_column: 'name', sort_type: 'asc', search: '' },
  });
  return (
    <>
      <InputDate title={language.date} value={values.date} onChange={(date) => set({ date })} />
      <InputList
        title={`${language.modGlobal.staff} *`}
        {...pickFrom(employees, employeeText)}
        empty={language.modAttend.noStaff}
        value={values.employee}
        onChange={({ id, value }) => set({ employee: { id, value } })}
      />
      <LookupField<ShiftRecord>
        title={language.shift}
        read={() => GET_ATTENDANCE_SHIFT_ACTION()}
        textOf={shiftText}
        empty={language.modAttend.noShift}
        value={values.shift}
        onChange={(shift) => {
          set({ shift: { id: shift.id, value: shift.value } });
          onShift?.(shift);
        }}
      />
      <Pair>
        <ClockField title={language.clockIn} draft={draft} name="time_coming" />
        <ClockField title={language.clockOut} draft={draft} name="time_going" />
      </Pair>
    </>
  );
}

type ClockProps = { title: string; draft: Draft<PresenceForm>; name: 'time_coming' | 'time_going' };

/** The service sends "-" for a time that was never recorded. */
const ClockField = ({ title, draft: { values, set }, name }: ClockProps) => (
  <InputTime
    title={title}
    value={values[name] === '-' ? '' : values[name]}
    onChange={(time) => set({ [name]: time })}
    renderRightComponent={() => <Icon name="clock" color={PRIMARY_COLOR} />}
  />
);
