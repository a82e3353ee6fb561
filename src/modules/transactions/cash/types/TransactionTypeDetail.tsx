import {
  DELETE_TRANSACTION_TYPE_ACTION,
  GET_TRANSACTION_TYPE_ACTION,
  UPDATE_TRANSACTION_TYPE_ACTION,
  type TransactionTypeRecord,
} from '@/actions/ServiceFacade';
import { DeleteRecord, FormScreen, Input, useDraft, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';

const valuesOf = ({ name }: Pick<TransactionTypeRecord, 'name'>) => ({ name: name ?? '' });

const saveType = update(UPDATE_TRANSACTION_TYPE_ACTION, {
  read: GET_TRANSACTION_TYPE_ACTION,
  values: valuesOf,
});

export function TransactionTypeDetail() {
  const { id, name } = useParams('TRANSACTION_NAVIGATOR', 'DETAIL_TRANSACTION_TYPE_SCREEN');
  const draft = useDraft(valuesOf({ name }));
  return (
    <FormScreen onSave={draft.isChanged ? () => saveType(draft, id) : undefined}>
      <Input title={language.name} {...draft.text('name')} />
      <DeleteRecord onDelete={() => DELETE_TRANSACTION_TYPE_ACTION(id)} />
    </FormScreen>
  );
}
