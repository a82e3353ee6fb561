import {
  ADD_ATTACHMENT_ACTION,
  DELETE_ATTACHMENT_ACTION,
  DELETE_TRANSACTION_ACTION,
  GET_TRANSACTION_ACTION,
  sendForm,
  toForm,
  UPDATE_ATTACHMENT_ACTION,
  type IncomeExpenseRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  Fact,
  FormScreen,
  Input,
  Section,
  useDraft,
  useParams,
  useRecord,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useConcurrentTasks } from '../../useConcurrentTasks';
import { EXPENSE, INCOME } from '../KindBadge';
import { EntryFiles } from './EntryFiles';
import { entryValues, saveEntry } from './saveEntry';

/** A saved entry: only amount, notes and attachments are editable. Attachments save immediately. */
export function StoredTransaction() {
  const { id = '', type } = useParams('TRANSACTION_NAVIGATOR', 'FORM_TRANSACTION_SCREEN');
  const entry = useRecord<IncomeExpenseRecord>(() => GET_TRANSACTION_ACTION(id), { key: id });
  const draft = useDraft(entryValues(entry.data ?? {}));
  const [run, isSending] = useConcurrentTasks();
  const { modIncomeExpense } = language;
  const isIncome = type === INCOME;
  return (
    <FormScreen record={entry} onSave={() => saveEntry(draft, id)}>
      <Input title={language.amount} decimal currency {...draft.text('amount')} />
      {entry.data && <BoxInfo dataDetail={entry.data} />}
      <Input title={language.notes} multiline {...draft.text('notes')} />
      <EntryFiles
        isStored
        files={entry.data?.attachment}
        isBusy={isSending}
        onAdd={(file, insteadOf) =>
          run(() =>
            insteadOf
              ? sendForm(UPDATE_ATTACHMENT_ACTION, toForm({ id: insteadOf.id ?? '', file }))
              : sendForm(ADD_ATTACHMENT_ACTION, toForm({ inex_id: id, file })),
          )
        }
        onDelete={(file) => run(() => DELETE_ATTACHMENT_ACTION(file.id ?? ''))}
      />
      <DeleteRecord
        title={isIncome ? modIncomeExpense.deleteIncome : modIncomeExpense.deleteExpense}
        question={
          isIncome ? modIncomeExpense.confirmDeleteIncomeTrans : modIncomeExpense.confirmDeleteExpenseTrans
        }
        onDelete={() => DELETE_TRANSACTION_ACTION(id)}
      />
    </FormScreen>
  );
}

function BoxInfo({ dataDetail }: { dataDetail: IncomeExpenseRecord }) {
  const { modGlobal, modIncomeExpense } = language;
  return (
    <Section title={dataDetail.trans_no || '-'}>
      <Fact label={modGlobal.transType} value={dataDetail.trans_type_name} />
      {dataDetail.type === EXPENSE && (
        <Fact label={modIncomeExpense.typeExpense} value={dataDetail.franchisor_budgeting_type_name} />
      )}
      <Fact label={modGlobal.employee} value={dataDetail.user_name} />
      <Fact label={modGlobal.date} value={dataDetail.ftrans_date} />
    </Section>
  );
}
