/*
 * Shows the single stock movements of one product over the period handed over by the route, and
 * exports them to Excel. The product and the dates form a base query that the list and the export
 * both extend. The period can't be changed here; it stays the one in the params.
 */
import { StyleSheet } from 'react-native';
import {
  EXPORT_INVENTORY_MOVEMENT_DETAIL_ACTION,
  GET_INVENTORY_MOVEMENT_DETAIL_ACTION,
} from '@/actions/ServiceFacade';
import { IcNoDataMarketing } from '@/assets/empty';
import { ListScreen, SideButton, usePagedList, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { MovementCard } from './MovementCard';
import { notFound } from './notFound';
import { fileSpan, inEnglish } from './period';
import { useExport } from './useExport';

/**
 * The card's title is the reference number, or else `ftype`, or else a dash; `||` makes an empty
 * text fall through just like null. A row without a date gets no date line, since `inEnglish` is
 * called only when there is one.
 */
export function DashboardFranchisorStockMovementDetail() {
  const { productId, selectedDate } = useParams(
    'HOME_FRANCHISOR_NAVIGATOR',
    'STOCK_MOVEMENT_DETAIL_FRANCHISOR_SCREEN',
  );
  const { dateStart, dateEnd } = selectedDate;
  // Holds just what the list and the export have in common. Paging and search fields are added for
  // the list and `type` for the export, so a new filter that should affect both belongs here.
  const query = { start_date: dateStart, end_date: dateEnd, product_id: productId };
  const list = usePagedList(GET_INVENTORY_MOVEMENT_DETAIL_ACTION, {
    query: { search: '', ...query, per_page: 10, page: 1 },
  });
  // `isSaving` disables the button while an export runs. The file name takes its span from the
  // same two dates that the query sends.
  const [save, isSaving] = useExport(() =>
    EXPORT_INVENTORY_MOVEMENT_DETAIL_ACTION(
      { type: 'xlsx', ...query },
      `Stock_Movement_Detail_by_date_${fileSpan(dateStart, dateEnd)}.xlsx`,
    ),
  );
  const { modGlobal, modInventory } = language;
  return (
    <ListScreen
      list={list}
      search
      hasBottomBar
      empty={modGlobal.dataNotExist}
      emptySearch={notFound(list.search)}
      emptyPicture={IcNoDataMarketing}
      top={
        <SideButton
          title={language.modFranchise.downloadExcel}
          iconBefore={{ name: 'download', size: 18 }}
          textStyle={TextStyles.semiBold}
          disabled={isSaving}
          onPress={() => void save()}
          containerStyle={styles.button}
        />
      }
    >
      {(row) => (
        <MovementCard
          image={row.store_logo_xs}
          title={row.ref_no || row.ftype || '-'}
          texts={[row.store_name, row.date ? inEnglish(row.date, 'dd MMMM yyyy, HH:mm') : undefined]}
          lines={[
            { label: modInventory.beginning, value: row.beginning_qty },
            { label: modGlobal.incoming, value: row.incoming_qty, sign: '+' },
            { label: modGlobal.outgoing, value: row.outgoing_qty, sign: '-' },
            { label: modGlobal.remaining, value: row.balance_qty },
          ]}
        />
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({ button: { marginBottom: SPACE.m } });
