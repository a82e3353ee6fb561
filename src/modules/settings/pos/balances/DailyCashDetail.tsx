import {
  DELETE_DAILY_CASH_ACTION,
  EDIT_DAILY_CASH_ACTION,
  GET_DAILY_CASH_ACTION,
  type DailyCashRecord,
} from '@/actions/ServiceFacade';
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
import { readRow } from '@/services/factories';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { formatWithLocale } from '@/utils';

const amountsOf = ({ begin_amount, closing_amount }: Partial<DailyCashRecord>) => ({
  begin_amount: begin_amount ?? null,
  closing_amount: closing_amount ?? null,
});

export function DailyCashDetail() {
  const { id, ...cash } = useParams('POS_NAVIGATOR', 'DETAIL_DAILY_CASH_SCREEN');
  const draft = useDraft(amountsOf(cash));
  const saveCash = update(EDIT_DAILY_CASH_ACTION, {
    read: (one: Id) => readRow(GET_DAILY_CASH_ACTION, one, { cash_date: cash.cash_date }),
    values: amountsOf,
  });
  return (
    <FormScreen onSave={draft.isChanged ? () => saveCash(draft, id) : undefined}>
      <Section title={language.dailyCashBalance}>
        <Fact
          label={language.cashier}
          value={(cash.user_name ?? '-') + (cash.user_email ? `(${cash.user_email})` : '')}
        />
        <Fact label={language.shift} value={cash.shift_name || '-'} />
        <Fact label={language.date} value={formatWithLocale(cash.cash_date, 'eeee, dd MMMM yyyy')} />
      </Section>
      <Input title={language.initialCash} decimal currency {...draft.text('begin_amount')} />
      <Input
        title={language.closingCash}
        decimal
        currency
        // 0 would book a shortfall for a shift that isn't closed yet.
        onEmpty={() => draft.set({ closing_amount: null })}
        {...draft.text('closing_amount')}
      />
      <DeleteRecord onDelete={() => DELETE_DAILY_CASH_ACTION(id)} />
    </FormScreen>
  );
}
