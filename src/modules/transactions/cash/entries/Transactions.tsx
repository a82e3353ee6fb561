import { GET_TRANSACTIONS_ACTION, type IncomeExpenseRecord } from '@/actions/ServiceFacade';
import { DocumentRow, InputDateRange, TODAY, usePeriod } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { SPACE } from '@/theme';
import { formatWithLocale } from '@/utils';
import { FilteredList } from '../../shared/FilteredList';
import { ModalFilterTransaction } from '../filters';
import { EXPENSE, INCOME, KindBadge } from '../KindBadge';

/** Income and expense entries; today's by default. */
export function Transactions() {
  const { range, field } = usePeriod(TODAY, { hasAll: true });
  const { modIncomeExpense } = language;

  const add = () =>
    NavigationService.navigate('TRANSACTION_NAVIGATOR', {
      screen: 'FORM_TRANSACTION_SCREEN',
      params: { title: language.addTransaction },
    });
  const open = ({ id, type }: IncomeExpenseRecord) =>
    NavigationService.navigate('TRANSACTION_NAVIGATOR', {
      screen: 'FORM_TRANSACTION_SCREEN',
      params: {
        title: type === INCOME ? modIncomeExpense.changeIncome : modIncomeExpense.changeExpense,
        type,
        isEdit: true,
        id,
      },
    });

  return (
    <FilteredList
      read={GET_TRANSACTIONS_ACTION}
      query={{ start_trans_date: range?.startDate, end_trans_date: range?.endDate }}
      Filter={ModalFilterTransaction}
      empty={language.emptyLists.cashEntries}
      top={<InputDateRange type={1} {...field} container={{ marginBottom: SPACE.m }} />}
      addLabel="addTransaction"
      onAdd={add}
    >
      {(entry) => (
        <DocumentRow
          number={entry.trans_no}
          subtitle={[formatWithLocale(entry.trans_date, 'eeee, dd MMMM yyyy'), entry.trans_time_only]
            .filter(Boolean)
            .join(', ')}
          status={<KindBadge type={entry.type} text={entry.trans_type_name} />}
          facts={[
            { label: language.staff, value: entry.user_name },
            ...(entry.type === EXPENSE
              ? [{ label: modIncomeExpense.typeExpense, value: entry.franchisor_budgeting_type_name }]
              : []),
            { label: language.amount, value: entry.famount },
          ]}
          onPress={() => open(entry)}
        />
      )}
    </FilteredList>
  );
}
