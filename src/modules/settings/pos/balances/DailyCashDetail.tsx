import { DELETE_DAILY_CASH_ACTION, EDIT_DAILY_CASH_ACTION } from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  Fact,
  FormScreen,
  Input,
  Section,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { formatWithLocale } from '@/utils';

export function DailyCashDetail() {
  const { id, ...cash } = useParams('POS_NAVIGATOR', 'DETAIL_DAILY_CASH_SCREEN');
  const { begin_amount, closing_amount } = cash;
  const draft = useDraft({ begin_amount: begin_amount ?? 0, closing_amount: closing_amount ?? 0 });
  const isOpen = begin_amount == null || closing_amount == null;
  return (
    <FormScreen
      onSave={isOpen || draft.isChanged ? () => EDIT_DAILY_CASH_ACTION(draft.values, id) : undefined}
    >
      <Section title={language.dailyCashBalance}>
        <Fact
          label={language.cashier}
          value={(cash.user_name ?? '-') + (cash.user_email ? `(${cash.user_email})` : '')}
        />
        <Fact label={language.shift} value={cash.shift_name || '-'} />
        <Fact label={language.date} value={formatWithLocale(cash.cash_date, 'eeee, dd MMMM yyyy')} />
      </Section>
      <Input title={language.initialCash} decimal currency {...draft.text('begin_amount')} />
      <Input title={language.closingCash} decimal currency {...draft.text('closing_amount')} />
      <DeleteRecord onDelete={() => DELETE_DAILY_CASH_ACTION(id)} />
    </FormScreen>
  );
}
