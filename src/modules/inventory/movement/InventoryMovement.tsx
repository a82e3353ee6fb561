import { StyleSheet, Text, View } from 'react-native';
import {
  EXPORT_INVENTORY_MOVEMENTS_ACTION,
  GET_INVENTORY_MOVEMENTS_ACTION,
  type StockMovementRow,
} from '@/actions/ServiceFacade';
import {
  DocumentList,
  Figures,
  Icon,
  periodOf,
  Shadowed,
  TODAY,
  Touch,
  useMay,
  useToday,
  type DateRangeValue,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY3, GRAY_DARK, SPACE, TextStyles } from '@/theme';
import { useStockList } from '../useStockList';
import { ModalFilterInventoryDate, type ByDate } from './ModalFilterInventoryDate';

export function InventoryMovement() {
  const today = useToday();
  const rangeOf = (value: ByDate | null) => periodOf(value?.date ?? TODAY, today)!;
  const { filter, frame, sheet } = useStockList<StockMovementRow, ByDate>({
    read: GET_INVENTORY_MOVEMENTS_ACTION,
    column: 'product_id',
    sort: [
      ['product_group_name', 'category'],
      ['product_name', 'modGlobal.product'],
      ['beginning_qty', 'modInventory.beginning'],
      ['sum_incoming_qty', 'modInventory.incomingSingular'],
    ],
    kind: 'movement',
    queryOf: (value) => datesOf(rangeOf(value)),
  });
  const period = rangeOf(filter.value);
  const { startDate, endDate } = period;
  const mayOpen = useMay('stock_movement')('show');

  const save = () =>
    EXPORT_INVENTORY_MOVEMENTS_ACTION(
      { type: 'xlsx', ...datesOf(period) },
      `Stock_Movement_by_date_${startDate}_${endDate}.xlsx`,
    );
  const open = (row: StockMovementRow) =>
    NavigationService.navigate('INVENTORY_NAVIGATOR', {
      screen: 'INVENTORY_MOVEMENT_DETAIL_SCREEN',
      params: { ...row, title: row.product_name ?? '', startDate, endDate },
    });

  return (
    <>
      <DocumentList {...frame}>
        {(row) => <ProductCard row={row} onPress={mayOpen ? () => open(row) : undefined} />}
      </DocumentList>
      <ModalFilterInventoryDate {...sheet} onExport={save} />
    </>
  );
}

const datesOf = ({ startDate, endDate }: DateRangeValue) => ({ start_date: startDate, end_date: endDate });

function ProductCard({ row, onPress }: { row: StockMovementRow; onPress?: () => void }) {
  const { modGlobal, modInventory } = language;
  return (
    <Shadowed style={styles.card}>
      <Touch onPress={onPress} pressedOpacity={0.8} style={styles.face}>
        <View style={styles.head}>
          <View style={styles.texts}>
            <Text numberOfLines={1} style={TextStyles.bold}>
              {row.product_variant_id
                ? `${row.product_name ?? ''} - ${row.product_variant_name}`
                : row.product_name}
            </Text>
            <Text numberOfLines={1} style={TextStyles.regularSmallGreyDark}>
              {row.product_group_name || '-'}
            </Text>
          </View>
          {onPress && <Icon name="chevron-right" color={GRAY_DARK} container={styles.arrow} />}
        </View>
        <Figures
          figures={[
            { label: modInventory.beginning, value: row.beginning_qty },
            { label: modGlobal.incoming, value: row.sum_incoming_qty },
            { label: modGlobal.outgoing, value: row.sum_outgoing_qty },
          ]}
        />
        <Figures
          figures={[
            { label: modGlobal.return, value: row.sum_return_qty },
            { label: modGlobal.sale, value: row.sum_sales_qty },
            { label: modGlobal.balance, value: row.sisa },
          ]}
        />
      </Touch>
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: 10, marginBottom: 10 },
  face: { gap: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingBottom: SPACE.m,
    borderBottomWidth: 1,
    borderBottomColor: GRAY3,
  },
  texts: { flex: 1, gap: 2 },
  arrow: { width: 24, height: 24 },
});
