import { StyleSheet, Text, View } from 'react-native';
import {
  EXPORT_SHIFT_BALANCE_ACTION,
  GET_SHIFT_BALANCE_ACTION,
  type ShiftBalanceRecord,
} from '@/actions/ServiceFacade';
import {
  DocumentRow,
  FilterSheet,
  InputDateRange,
  ListScreen,
  SideButton,
  TODAY,
  useFilter,
  usePagedList,
  usePeriod,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { BLACK, IMG_NO_PRODUCT, RED, SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';

export function ShiftBalance() {
  const filter = useFilter();
  const period = usePeriod(TODAY);
  const { startDate, endDate } = period.range;
  const query = { ...filter.sort, start_date: startDate, end_date: endDate, search: '' };
  const list = usePagedList(GET_SHIFT_BALANCE_ACTION, { query });
  const isEmpty = list.phase !== 'ready' || list.items.length === 0;
  const save = () =>
    EXPORT_SHIFT_BALANCE_ACTION(
      { ...query, search: list.search },
      `${language.shiftSummary} ${startDate} - ${endDate}.xlsx`,
    );
  const open = (balance: ShiftBalanceRecord) =>
    NavigationService.navigate('POS_NAVIGATOR', {
      screen: 'DETAIL_SHIFT_BALANCE_SCREEN',
      params: { title: language.shiftDetail, ...balance },
    });
  return (
    <>
      <ListScreen
        list={list}
        hasBottomBar
        search
        filter={filter}
        top={
          <View style={styles.top}>
            <InputDateRange type={1} {...period.field} container={styles.period} />
            <SideButton
              title={language.export}
              disabled={isEmpty}
              onPress={() => void save()}
              containerStyle={styles.export}
            />
          </View>
        }
        empty={language.not_found}
        emptyPicture={IMG_NO_PRODUCT}
      >
        {(balance) => (
          <DocumentRow
            number={balance.cashier_name}
            subtitle={formatWithLocale(balance.shift_date, 'eeee, dd MMM yyyy')}
            status={<Difference amount={balance.ftotal_difference_amount} />}
            facts={[
              { label: language.expectedTotal, value: balance.ftotal_expected_amount },
              { label: language.actualTotal, value: balance.ftotal_actual_amount },
            ]}
            onPress={() => open(balance)}
          />
        )}
      </ListScreen>
      <FilterSheet
        {...filter.sheet}
        sort={[
          { value: 'shift_date', name: language.date },
          { value: 'cashier_name', name: language.cashier },
          { value: 'total_difference_amount', name: language.differenceTotal },
        ]}
      />
    </>
  );
}

/** A shortfall is shown in red, without its minus sign. */
function Difference({ amount }: { amount?: string | null }) {
  const isNegative = Boolean(amount?.includes('-'));
  return (
    <Text style={[TextStyles.bold, { color: isNegative ? RED : BLACK }]}>
      {amount?.replace('-', '') || '-'}
    </Text>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, marginBottom: SPACE.m },
  period: { flex: 1 },
  export: { height: 44 },
});
