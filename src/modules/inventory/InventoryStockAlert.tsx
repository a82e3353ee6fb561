import { useState } from 'react';
import { GET_EMAIL_STOCK_ALERT_ACTION, UPDATE_EMAIL_STOCK_ALERT_ACTION } from '@/actions/ServiceFacade';
import {
  Chips,
  Foot,
  Input,
  listOver,
  Notice,
  Page,
  EmptyOrError,
  saveLatest,
  SaveButton,
  useMay,
  useSingleFlight,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { IMG_NO_PRODUCT } from '@/theme';
import { isEmail } from '@/utils';

const emailsOf = (alert?: { stock_alert_to_emails?: string | null }) =>
  alert?.stock_alert_to_emails?.split(',').filter(Boolean) ?? [];

/** Recipients of low-stock e-mails. Additions and removals apply only on save. */
export function InventoryStockAlert() {
  const may = useMay('stock_alert_emails');
  const record = useRecord(() => GET_EMAIL_STOCK_ALERT_ACTION());
  const stored = record.data;
  const [hasInfo, setInfo] = useState(true);
  const [typed, setTyped] = useState('');
  // The draft is tied to the response it was made on, so a reload discards it.
  const [draft, setDraft] = useState({ over: stored, emails: [] as string[] });
  const before = emailsOf(stored);
  const emails = draft.over === stored ? draft.emails : before;
  const change = (next: string[]) => setDraft({ over: stored, emails: next });

  /** The list plus the typed address; undefined if that address is invalid. */
  function withTyped(text = typed) {
    const email = text.trim();
    if (!email) return emails;
    if (!isEmail(email)) {
      toast.error(language.please_input_correct_email, 3000);
      return undefined;
    }
    const next = [...emails, email];
    change(next);
    setTyped('');
    return next;
  }

  const [save, isSaving] = useSingleFlight(async () => {
    const all = withTyped();
    if (!all) return;
    const { status } = await saveLatest(GET_EMAIL_STOCK_ALERT_ACTION, (latest) =>
      UPDATE_EMAIL_STOCK_ALERT_ACTION({
        stock_alert_to_emails: listOver(emailsOf(latest), before, all).join(','),
      }),
    );
    if (status) await record.reload();
  });

  return (
    <Page
      record={record}
      foot={
        (may('store') || may('update') || may('destroy')) && (
          <Foot>
            <SaveButton
              disabled={isSaving}
              onPress={() => void save()}
              containerStyle={{ flex: 1, height: 44 }}
            />
          </Foot>
        )
      }
    >
      {hasInfo && <Notice text={language.infoEmailStockAlert} onClose={() => setInfo(false)} />}
      {may('store') && (
        <Input
          title={language.emailRecipient}
          keyboardType="email-address"
          value={typed}
          onChangeText={setTyped}
          onSubmit={withTyped}
        />
      )}
      {emails.length > 0 ? (
        <Chips
          chosen={emails.map((value, id) => ({ id, value }))}
          onRemove={
            may('destroy') ? ({ id }) => change(emails.filter((_email, place) => place !== id)) : undefined
          }
        />
      ) : (
        <EmptyOrError text={language.not_found} picture={IMG_NO_PRODUCT} />
      )}
    </Page>
  );
}
