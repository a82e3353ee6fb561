import { DELETE_TRANSACTION_TYPE_ACTION, UPDATE_TRANSACTION_TYPE_ACTION } from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';

export function TransactionTypeDetail() {
  const { id, name } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_TRANSACTION_TYPE_SCREEN');
  const draft = useDraft({ name: name ?? '' });
  return (
    <FormScreen onSave={draft.isChanged ? () => UPDATE_TRANSACTION_TYPE_ACTION(draft.values, id) : undefined}>
      <Input title={language.name} {...draft.text('name')} />
      <DeleteRecord onDelete={() => DELETE_TRANSACTION_TYPE_ACTION(id)} />
    </FormScreen>
  );
}
