import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import {
  config,
  DELETE_ATTENDANCE_PRESENCE_ACTION,
  GET_ATTENDANCE_PRESENCES_ACTION,
  UPDATE_ATTENDANCE_PRESENCE_ACTION,
  type PresenceRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  FormScreen,
  Icon,
  Input,
  Shadowed,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { IMG_APP_ATTENDANCE, IMG_APP_POS, PRIMARY_COLOR, SPACE, TextStyles, type Picture } from '@/theme';
import { presenceBody, WhoAndWhen, type PresenceForm } from './PresenceFields';
import { Summary } from './Summary';
import { TimeBlock } from './TimeBlock';

const formOf = (presence: PresenceRecord): PresenceForm => ({
  date: presence.date ?? '',
  employee: { id: presence.employee_id, value: presence.employee_name ?? '' },
  shift: presence.shift_id ? { id: presence.shift_id, value: presence.fshift_datetime } : null,
  time_coming: presence.time_coming,
  time_going: presence.time_going,
  note: presence.note,
});

const ALL_DAYS = { sort_date: '1', sort_type_date: 'desc', start_date: '', end_date: '' };

const savePresence = update(UPDATE_ATTENDANCE_PRESENCE_ACTION, {
  read: (id: Id) => readRow(GET_ATTENDANCE_PRESENCES_ACTION, id, ALL_DAYS),
  values: formOf,
  // Unlike a create, an update always sends `shift_id`, even when the stored value is null or "".
  body: (form, { shift_id }) => ({ ...presenceBody(form), shift_id: form.shift?.id ?? shift_id }),
});

type Props = {
  /** Shows which app recorded the presence. */
  app?: ReactNode;
  /** Shows the late, early and overtime figures. */
  isJudged: boolean;
};

function PresenceDetail({ app, isJudged }: Props) {
  const presence = useParams('STAFF_NAVIGATOR', 'DETAIL_PRESENCE_SCREEN');
  const draft = useDraft(formOf(presence));
  const { id } = presence;
  return (
    <FormScreen onSave={() => savePresence(draft, id)}>
      {app}
      {isJudged && <TimeBlock presence={presence} />}
      <WhoAndWhen draft={draft} />
      {isJudged && (
        <Summary
          duration={presence.fduration}
          early={presence.ftime_earlier}
          late={presence.ftime_late}
          overtime={presence.fovertime}
        />
      )}
      <Input title={language.notes} multiline {...draft.text('note')} />
      <DeleteRecord
        title={language.deleteAttendance}
        question={`${language.confirm_delete_attandance}?`}
        onDelete={() => DELETE_ATTENDANCE_PRESENCE_ACTION(id)}
      />
    </FormScreen>
  );
}

const AppCard = ({ name, picture }: { name: string; picture?: Picture }) => (
  <Shadowed style={styles.app}>
    {picture ? (
      <Image source={picture} contentFit="contain" style={styles.picture} />
    ) : (
      <Icon name="smartphone" color={PRIMARY_COLOR} container={styles.picture} />
    )}
    <Text style={TextStyles.bold}>{name}</Text>
  </Shadowed>
);

export const DetailPresence = () => <PresenceDetail isJudged={!config.PUBLISHED} />;
export const DetailPresencePos = () => (
  <PresenceDetail isJudged app={<AppCard name="Zemtak POS" picture={IMG_APP_POS} />} />
);
export const DetailPresencePersonnel = () => (
  <PresenceDetail isJudged app={<AppCard name="Zemtak Personnel" />} />
);
export const DetailPresenceAttendance = () => (
  <PresenceDetail isJudged app={<AppCard name="Zemtak Attendance" picture={IMG_APP_ATTENDANCE} />} />
);

const styles = StyleSheet.create({
  app: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  picture: { width: 24, height: 24 },
});
