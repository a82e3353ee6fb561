import {
  ADD_ATTACHMENT_ACTION,
  DELETE_ATTACHMENT_ACTION,
  DELETE_TRANSACTION_ACTION,
  GET_TRANSACTION_ACTION,
  sendForm,
  toForm,
  UPDATE_ATTACHMENT_ACTION,
  UPDATE_TRANSACTION_ACTION,
  type IncomeExpenseRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  Fact,
  FormScreen,
  Input,
  Section,
  submitTo,
  useDocument,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { EXPENSE, INCOME } from '../KindBadge';
import { EntryFiles } from './EntryFiles';

/** A saved entry: only amount, notes and attachments are editable. Attachments save immediately. */
export function StoredTransaction() {
  const { id = '', type, reload } = useParams('TRANSACTION_NAVIGATOR', 'FORM_TRANSACTION_SCREEN');
  const entry = useDocument<IncomeExpenseRecord>(() => GET_TRANSACTION_ACTION(id), {
    key: ['cashEntry', id],
    reload,
  });
  const { amount = 0, notes, attachment } = entry.data ?? {};
  const draft = useDraft({ amount, notes: notes ?? '' });
  const { modIncomeExpense } = language;
  const isIncome = type === INCOME;
  return (
    <FormScreen
      record={entry}
      reload={entry.reload}
      onSave={() => submitTo(['cashEntry', id], () => UPDATE_TRANSACTION_ACTION(draft.values, id))}
    >
      <Input title={language.amount} decimal currency {...draft.text('amount')} />
      {entry.data && <BoxInfo dataDetail={entry.data} />}
      <Input title={language.notes} multiline {...draft.text('notes')} />
      <EntryFiles
        isStored
        files={attachment}
        isBusy={entry.isBusy}
        onAdd={(file, insteadOf) =>
          entry.change(() =>
            insteadOf
              ? sendForm(UPDATE_ATTACHMENT_ACTION, toForm({ id: insteadOf.id ?? '', file }))
              : sendForm(ADD_ATTACHMENT_ACTION, toForm({ inex_id: id, file })),
          )
        }
        onDelete={(file) =>
          entry.change(() => DELETE_ATTACHMENT_ACTION(file.id ?? ''), { press: `deleteFile ${file.id}` })
        }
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
