import {
  GET_POS_EMAIL_REPORT_ACTION,
  UPDATE_POS_EMAIL_REPORT_ACTION,
  type PosEmailReport,
} from '@/actions/ServiceFacade';
import { InputWords, SettingsScreen, SwitchLabel, useDraft, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import { toast } from '@/state/overlays';
import { isEmail, toFlag } from '@/utils';
import { ForVersion2 } from './ForVersion2';

const formOf = (record?: PosEmailReport) => ({
  addresses: record?.pos_report_emails ? record.pos_report_emails.split(',') : [],
  auto_email_closing_sales: toFlag(record?.auto_email_closing_sales),
});

const saveReport = update(UPDATE_POS_EMAIL_REPORT_ACTION, {
  read: () => GET_POS_EMAIL_REPORT_ACTION(),
  values: formOf,
  body: ({ addresses, ...others }) => ({ email: addresses.join(','), ...others }),
});

export function EmailReport() {
  const record = useRecord<PosEmailReport>(GET_POS_EMAIL_REPORT_ACTION);
  const draft = useDraft(formOf(record.data));
  const { addresses } = draft.values;

  function add(added: string[]) {
    if (!added.length) toast.error(language.email_invalid);
    const next = [...addresses];
    for (const address of added) {
      if (next.includes(address)) toast.error(language.email_exist);
      else if (!isEmail(address)) toast.error(language.email_invalid);
      else next.push(address);
    }
    draft.set({ addresses: next });
  }

  return (
    <SettingsScreen
      title={language.emailReport}
      record={record}
      draft={draft}
      onSave={() => saveReport(draft)}
    >
      <ForVersion2 />
      <InputWords
        title={language.emailRecipient}
        desc={`${language.end_with_enter}. ${language.email_receipient_report_morning}`}
        words={addresses}
        onAdd={add}
        isUnfinished={(address) => !isEmail(address)}
        onRemove={(place) => draft.set({ addresses: addresses.filter((_, index) => index !== place) })}
      />
      <SwitchLabel label={language.report_every_morning} {...draft.flag('auto_email_closing_sales')} />
    </SettingsScreen>
  );
}
