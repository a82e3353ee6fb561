import { DELETE_TRANSACTION_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { entryValues, saveEntry } from './saveEntry';

/** Edits amount and notes, starting from the route params rather than a request. */
export function TransactionDetail() {
  const { id, ...entry } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_TRANSACTION_SCREEN');
  const draft = useDraft(entryValues(entry));
  return (
    <FormScreen onSave={draft.isChanged ? () => saveEntry(draft, id) : undefined}>
      <Input title={language.amount} decimal currency {...draft.text('amount')} />
      <Input title={language.notes} multiline {...draft.text('notes')} />
      <DeleteRecord onDelete={() => DELETE_TRANSACTION_ACTION(id)} />
    </FormScreen>
  );
}
