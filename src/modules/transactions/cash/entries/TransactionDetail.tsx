import { DELETE_TRANSACTION_ACTION, UPDATE_TRANSACTION_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

/** Edits amount and notes, starting from the route params rather than a request. */
export function TransactionDetail() {
  const { id, amount, notes } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_TRANSACTION_SCREEN');
  const draft = useDraft({ amount: amount ?? '0', notes: notes ?? '' });
  return (
    <FormScreen onSave={draft.isChanged ? () => UPDATE_TRANSACTION_ACTION(draft.values, id) : undefined}>
      <Input title={language.amount} decimal currency {...draft.text('amount')} />
      <Input title={language.notes} multiline {...draft.text('notes')} />
      <DeleteRecord onDelete={() => DELETE_TRANSACTION_ACTION(id)} />
    </FormScreen>
  );
}
