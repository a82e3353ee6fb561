import {
  GET_POS_EMAIL_REPORT_ACTION,
  UPDATE_POS_EMAIL_REPORT_ACTION,
  type PosEmailReport,
} from '@/actions/ServiceFacade';
import { InputWords, SettingsScreen, SwitchLabel, useDraft, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { isEmail, toFlag } from '@/utils';
import { ForVersion2 } from './ForVersion2';

export function EmailReport() {
  const record = useRecord<PosEmailReport>(GET_POS_EMAIL_REPORT_ACTION);
  const draft = useDraft({
    email: record.data?.pos_report_emails ?? '',
    auto_email_closing_sales: toFlag(record.data?.auto_email_closing_sales),
  });
  const addresses = draft.values.email ? draft.values.email.split(',') : [];
  const setAddresses = (next: string[]) => draft.set({ email: next.join(',') });

  function add(added: string[]) {
    const next = [...addresses];
    for (const address of added) {
      if (next.includes(address)) toast.error(language.email_exist);
      else if (!isEmail(address)) toast.error(language.email_invalid);
      else next.push(address);
    }
    setAddresses(next);
  }

  return (
    <SettingsScreen
      title={language.emailReport}
      record={record}
      draft={draft}
      onSave={() => UPDATE_POS_EMAIL_REPORT_ACTION(draft.values)}
    >
      <ForVersion2 />
      <InputWords
        title={language.emailRecipient}
        desc={`${language.end_with_enter}. ${language.email_receipient_report_morning}`}
        words={addresses}
        onAdd={add}
        isUnfinished={(text) => !isEmail(text.trim())}
        onRemove={(place) => setAddresses(addresses.filter((_, index) => index !== place))}
      />
      <SwitchLabel label={language.report_every_morning} {...draft.flag('auto_email_closing_sales')} />
    </SettingsScreen>
  );
}
