import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  ALL_DATES,
  DocumentList,
  InputDateRange,
  SideButton,
  useFilter,
  useParams,
  usePagedList,
  usePeriod,
  type Period,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import type { Id } from '@/state/records';
import { SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils';
import { ModalFilterOrders, type HistoryKind } from './ModalFilterOrders';

type Props<Row> = {
  kind: HistoryKind;
  read: (query: ListQuery, customer: Id) => Promise<ListResult<Row>>;
  /** Enables the period filter and the file export. */
  file?: { name: string; save: (query: ListQuery, name: string, customer: Id) => Promise<unknown> };
  empty: string;
  children: (row: Row) => ReactElement;
};

export function HistoryList<Row>({ kind, read, file, empty, children }: Props<Row>) {
  const { id } = useParams('CUSTOMER_SUPPLIER_NAVIGATOR', 'CUSTOMER_DETAIL_SCREEN');
  const filter = useFilter();
  const { range, field } = usePeriod(ALL_DATES, { hasAll: true });
  const query = {
    ...filter.sort,
    search: kind === 'orders' ? undefined : '',
    start_date: range?.startDate,
    end_date: range?.endDate,
  };
  const list = usePagedList((asked) => read(asked, id), { query, key: [id, filter.value] });
  const label = language[kind];
  useCount(label, list.total);

  const save = () =>
    file?.save(
      { ...query, ...(list.search && { search: list.search }), type: 'xlsx' },
      historyFile(file.name, id, range),
      id,
    );

  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        count={kind}
        empty={empty}
        top={
          file && (
            <View style={styles.top}>
              <InputDateRange type={1} {...field} container={styles.period} />
              <SideButton
                title="Excel"
                iconBefore={{ name: 'download', size: 16 }}
                textStyle={TextStyles.semiBold}
                disabled={list.items.length === 0}
                onPress={() => void save()}
              />
            </View>
          )
        }
      >
        {children}
      </DocumentList>
      <ModalFilterOrders type={kind} {...filter.sheet} />
    </>
  );
}

/** "Customer-Orders-12-2026-03-01-2026-03-31.xlsx"; a one-day period has one date. */
function historyFile(name: string, customer: Id, period: Period) {
  const days = period ? [period.startDate, period.endDate].map((day) => formatWithLocale(day)) : [];
  return `${[name, customer, ...new Set(days)].join('-')}.xlsx`;
}

/** Shows the row count in the tab's label. */
function useCount(label: string, total: number) {
  const navigation = useNavigation();
  const show = useEffectEvent(() =>
    navigation.setOptions({ title: total ? `${label} (${total})` : label } as object),
  );
  useEffect(() => show(), [label, total]);
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s, marginBottom: SPACE.m },
  period: { flex: 1 },
});
