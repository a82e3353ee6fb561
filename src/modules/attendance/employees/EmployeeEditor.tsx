import { useState, type ComponentProps, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  GET_ATTENDANCE_DAYS_ACTION,
  sendPhoto,
  type AttendanceEmployeeRecord,
} from '@/actions/ServiceFacade';
import {
  FormScreen,
  ImageFallback,
  Input,
  EmptyOrError,
  Shadowed,
  SwitchBar,
  useDraft,
  useRecord,
  useScreen,
  type Draft,
  type LoadedRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE } from '@/theme';
import { Credentials } from './Credentials';
import {
  employeeFormOf,
  isEmployeeComplete,
  needsDepartment,
  newPin,
  planOf,
  type EmployeeForm,
  type Weekday,
} from './employee';
import { FaceTiles } from './FaceTiles';
import { ShiftPlan } from './ShiftPlan';

type Props = {
  record?: LoadedRecord<AttendanceEmployeeRecord>;
  /** Clocks in with a personnel app account instead of a PIN. */
  isPersonnel: boolean;
  /** Undefined for a new employee. */
  employee?: AttendanceEmployeeRecord;
  faces: Pick<ComponentProps<typeof FaceTiles>, 'faces' | 'onPick'>;
  onSave: (draft: Draft<EmployeeForm>, days: Weekday[]) => Promise<{ status: boolean }>;
  children?: ReactNode;
};

export function EmployeeEditor({ record, isPersonnel, employee, faces, onSave, children }: Props) {
  const days = useRecord<Weekday[]>(() =>
    GET_ATTENDANCE_DAYS_ACTION({ sort_column: 'view_sort', sort_type: 'asc' }),
  );
  const [blank] = useState(() => ({ ...employeeFormOf(), pin: newPin() }));
  const draft = useDraft(employee ? employeeFormOf(employee) : blank);
  const [page, setPage] = useState(0);
  const { sideMargin } = useScreen();
  const { values } = draft;
  const plan = planOf(days.data ?? [], employee?.advance_shift, values.planned);
  const isNew = !employee;

  return (
    <FormScreen
      record={record}
      onSave={
        isEmployeeComplete(values, isPersonnel, employee) ? () => onSave(draft, days.data ?? []) : undefined
      }
    >
      <View
        style={[
          styles.band,
          { left: -sideMargin, right: -sideMargin, backgroundColor: isPersonnel ? '#173C82' : PRIMARY_COLOR },
        ]}
      />
      <Shadowed style={styles.card}>
        <ImageFallback
          upload
          isShadow
          uri={values.photo?.url ?? employee?.photo}
          handlerUpload={async (picked) => {
            const stored = await sendPhoto<{ file_name: string; photo_md: string }[]>(
              'ATTENDANCE_UPLOAD_MEDIA',
              picked,
            );
            const [photo] = stored ?? [];
            if (photo) draft.set({ photo: { file_name: photo.file_name, url: photo.photo_md } });
          }}
          style={styles.photo}
          wrapperStyle={styles.portrait}
        />
        <SwitchBar bars={[language.profile, language.advanceShift]} index={page} onChange={setPage} />
        {page === 0 ? (
          <>
            <Input title={`${language.name} *`} desc={language.required} {...draft.text('name')} />
            <Input
              title={`${language.department}${needsDepartment(employee) ? ' *' : ''}`}
              {...draft.text('department')}
            />
            <Credentials isPersonnel={isPersonnel} isNew={isNew} draft={draft} />
            <FaceTiles
              {...faces}
              desc={isNew && isPersonnel ? language.minOnePhotoDesc : language.facialPhotoDesc}
              hasPicture={!(isNew && isPersonnel)}
            />
            {children}
          </>
        ) : (
          <>
            <ShiftPlan
              use={draft.flag('use_advance_shift')}
              plan={plan}
              onChange={(day, shifts) =>
                draft.set({ planned: { ...values.planned, [String(day.id)]: shifts } })
              }
            />
            {days.phase === 'failed' && (
              <EmptyOrError text={language.loadFailed} onRetry={() => void days.reload()} />
            )}
          </>
        )}
      </Shadowed>
    </FormScreen>
  );
}

const PORTRAIT = 100;

const styles = StyleSheet.create({
  band: { position: 'absolute', top: 0, height: 96 },
  card: { gap: SPACE.l, marginTop: PORTRAIT / 2, padding: SPACE.m, borderRadius: 10 },
  portrait: { alignSelf: 'center', marginTop: -SPACE.m - PORTRAIT / 2 },
  photo: { width: PORTRAIT, height: PORTRAIT, borderRadius: PORTRAIT / 2 },
});
