import { ADD_ATTENDANCE_PRESENCE_ACTION, config } from '@/actions/ServiceFacade';
import { FormScreen, Input, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';
import { clockSpanText } from '../clock';
import { presenceBody, WhoAndWhen, type PresenceForm } from './PresenceFields';
import { Summary } from './Summary';

const nothingYet = (): PresenceForm => ({
  date: formatWithLocale(),
  employee: null,
  shift: null,
  time_coming: '',
  time_going: '',
  note: '',
});

/** Manual attendance entry. Picking a shift fills in its times. */
export function FormPresence() {
  const draft = useDraft(nothingYet());
  const { employee, time_coming, time_going } = draft.values;
  const none = `0 ${language.minutes}`;
  return (
    <FormScreen
      onSave={employee ? () => ADD_ATTENDANCE_PRESENCE_ACTION(presenceBody(draft.values)) : undefined}
    >
      <WhoAndWhen
        draft={draft}
        onShift={({ start_time, end_time }) =>
          draft.set(
            start_time && end_time
              ? { time_coming: start_time, time_going: end_time }
              : { time_coming: '', time_going: '' },
          )
        }
      />
      {!config.PUBLISHED && (
        <Summary
          duration={time_coming && time_going ? clockSpanText(time_coming, time_going) || none : '-'}
          early={none}
          late={none}
          overtime={none}
        />
      )}
      <Input title={language.notes} multiline {...draft.text('note')} />
    </FormScreen>
  );
}
