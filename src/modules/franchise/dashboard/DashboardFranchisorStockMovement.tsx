/*
 * Lists stock movements per product and outlet for a period, with a search, an outlet filter and
 * an Excel export. The period and the outlet feed one query object, which both the paged list and
 * the export use, so the file follows the filters on screen. Each choice also raises a counter
 * that serves as the list's key. Pressing a row opens the detail screen with that product and the
 * current period.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  EXPORT_INVENTORY_MOVEMENTS_ACTION,
  GET_DASHBOARD_OUTLET_FRANCHISOR_ACTION,
  GET_INVENTORY_MOVEMENTS_ACTION,
  type StockMovementRow,
} from '@/actions/ServiceFacade';
import { IcNoDataMarketing } from '@/assets/empty';
import { ListScreen, usePagedList, useRecord, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE } from '@/theme';
import { NO_FILTER, ChoiceButton, type Choice } from './Filters';
import { MoreMenu } from './MoreMenu';
import { MovementCard } from './MovementCard';
import { notFound } from './notFound';
import { fileSpan } from './period';
import { PeriodButton } from './PeriodButton';
import { useDashboardPeriod } from './useDashboardPeriod';
import { useExport } from './useExport';

export function DashboardFranchisorStockMovement() {
  const [period, setPeriod] = useDashboardPeriod();
  // `NO_FILTER` has id 0, which the query below reads as all outlets.
  const [outlet, setOutlet] = useState<Choice>(NO_FILTER);
  // Choosing the same period or outlet again reloads the rows too.
  const [choiceCount, setChoiceCount] = useState(0);
  // The outlets for the filter are asked for in a single page of up to 999, since the filter has
  // no paging of its own.
  const outlets = useRecord<Choice[]>(() =>
    GET_DASHBOARD_OUTLET_FRANCHISOR_ACTION({ per_page: 999, page: 1 }),
  );
  const { navigate } = useStack('HOME_FRANCHISOR_NAVIGATOR');
  const { dateStart, dateEnd } = period;
  // Spreading `false` adds nothing, so the outlet fields are present only for a real outlet. An
  // outlet with id 12 adds `search_column: 'store_id'` and `search_text: 12`; id 0 adds neither.
  const query = {
    search: '',
    franchisor: 1,
    start_date: dateStart,
    end_date: dateEnd,
    ...(outlet.id > 0 && { search_column: 'store_id', search_text: outlet.id }),
  };
  // The query alone would look unchanged when the same period or outlet is chosen again; the
  // counter in `key` is what differs then.
  const list = usePagedList(GET_INVENTORY_MOVEMENTS_ACTION, { query, key: choiceCount });
  // `search` has to come after the spread: the query carries its own `search` value, which the
  // text typed into the list must override.
  const [download] = useExport(() =>
    EXPORT_INVENTORY_MOVEMENTS_ACTION(
      { ...query, search: list.search, type: 'xlsx' },
      `Stock_Movement_by_date_${fileSpan(dateStart, dateEnd)}.xlsx`,
    ),
  );

  return (
    <ListScreen
      list={list}
      search
      hasBottomBar
      empty={language.modGlobal.dataNotExist}
      emptySearch={notFound(list.search)}
      emptyPicture={IcNoDataMarketing}
      top={
        <View style={styles.filters}>
          <View style={styles.line}>
            <PeriodButton
              period={period}
              onChange={(next) => {
                // Both setters run in one press handler, so React renders once with the new period
                // and the new key together.
                setPeriod(next);
                setChoiceCount(choiceCount + 1);
              }}
            />
            <MoreMenu onDownload={() => void download()} />
          </View>
          <View style={styles.line}>
            <ChoiceButton
              icon="map-pin"
              title={language.modGlobal.allOutlet}
              rows={outlets}
              chosen={outlet}
              onChoose={(next) => {
                // As with the period, the counter goes up even if `next` is the outlet already
                // chosen.
                setOutlet(next);
                setChoiceCount(choiceCount + 1);
              }}
            />
          </View>
        </View>
      }
    >
      {(row) => (
        <OutletStock
          row={row}
          onPress={() =>
            navigate('STOCK_MOVEMENT_DETAIL_FRANCHISOR_SCREEN', {
              title: row.product_name ?? '',
              selectedDate: period,
              productId: row.product_id,
            })
          }
        />
      )}
    </ListScreen>
  );
}

/**
 * Turns one row into a card. Product and variant are joined only when present: "Tea" and "Large"
 * give "Tea - Large", and without a variant the title is just "Tea". Missing quantities show as a
 * dash, but 0 stays 0 because `??` replaces only null and undefined. Incoming stock and refunds
 * are marked as additions, sales and outgoing stock as deductions.
 */
function OutletStock({ row, onPress }: { row: StockMovementRow; onPress: () => void }) {
  const { modGlobal, modInventory } = language;
  const { product_variant_name: variant } = row;
  return (
    <MovementCard
      image={row.photo_xs}
      title={[row.product_name, variant].filter(Boolean).join(' - ')}
      texts={[
        row.store_name,
        `${modInventory.beginning} ${row.beginning_qty ?? '-'} → ${modGlobal.remaining} ${row.sisa ?? '-'}`,
      ]}
      lines={[
        { label: modGlobal.incoming, value: row.sum_incoming_qty, sign: '+' },
        { label: modGlobal.refunds, value: row.sum_return_qty, sign: '+' },
        { label: modGlobal.sale, value: row.sum_sales_qty, sign: '-' },
        { label: modGlobal.outgoing, value: row.sum_outgoing_qty, sign: '-' },
      ]}
      onPress={onPress}
    />
  );
}

const styles = StyleSheet.create({
  filters: { gap: SPACE.s, marginBottom: SPACE.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
});
