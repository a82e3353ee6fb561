import { StyleSheet, Text, View } from 'react-native';
import {
  EXPORT_INVENTORY_OUTSTANDING_DETAIL_ACTION,
  GET_INVENTORY_OUTSTANDING_DETAIL_ACTION,
  UPDATE_INVENTORY_OUTSTANDING_POST_ACTION,
  type InventoryDocumentLine,
  type InventoryTransfer,
} from '@/actions/ServiceFacade';
import { Figures, Icon, MISSING, StatusBadge, useMay } from '@/components/SharedComponents';
import { language } from '@/languages';
import { useSelectedStore } from '@/state/hooks';
import { GRAY_DARK, GREEN, ORANGE_LIGHT, SPACE, TextStyles, WHITE1 } from '@/theme';
import { isOn } from '@/utils';
import { isInTransit } from '../transfers';
import { Dates, Notes, TextCard } from './cards';
import { StockDocumentView } from './StockDocumentView';
import { stripeColor, type LineLayout } from '../lineLayouts';
import { StockLines } from './StockLines';

const look: LineLayout = {
  screen: 'INVENTORY_OUTSTANDING_VIEW_PRODUCT_SCREEN',
  more: (line) => <Progress line={line} />,
  right: () => <Required />,
  backgroundColor: stripeColor,
};

export function InventoryOutstandingView() {
  const mayPost = useMay('stock_outstanding')('update');
  return (
    <StockDocumentView
      view="INVENTORY_OUTSTANDING_VIEW_SCREEN"
      read={GET_INVENTORY_OUTSTANDING_DETAIL_ACTION}
      status={(transfer) => ({
        status: isInTransit(transfer) ? 'OUTSTANDING' : 'POSTED',
        statusName: transfer.status_stock,
      })}
      onDownload={({ in_out_id, trans_no }) =>
        EXPORT_INVENTORY_OUTSTANDING_DETAIL_ACTION(
          { type: 'pdf' },
          `Stock_Outstanding_Detail_${trans_no}.pdf`,
          in_out_id,
        )
      }
      postOf={(transfer) =>
        mayPost &&
        isInTransit(transfer) && {
          title: language.modInventory.postIncomingStock,
          send: UPDATE_INVENTORY_OUTSTANDING_POST_ACTION,
        }
      }
    >
      {(transfer) => (
        <>
          <Dates
            facts={[
              [language.modGlobal.transferDate, transfer.fdate],
              [language.modGlobal.dateReceived, transfer.fref_date],
              [language.modInventory.recipient, transfer.received_by],
            ]}
          />
          <TextCard icon="store" title={language.modGlobal.transferTo} text={transfer.ref_store_name} />
          <Notes text={transfer.note} />
          <StockLines
            look={look}
            id={transfer.id ?? transfer.in_out_id}
            lines={transfer.itemsref}
            title={language.modInventory.remainTrProd}
            top={<Totals document={transfer} />}
          />
        </>
      )}
    </StockDocumentView>
  );
}

const Totals = ({ document }: { document: InventoryTransfer }) => (
  <View style={styles.totals}>
    <Figures
      figures={[
        { label: language.modInventory.qtyTransfer, value: document.total_qty_send, backgroundColor: WHITE1 },
        {
          label: language.modInventory.qtyReceive,
          value: document.total_qty_received,
          backgroundColor: WHITE1,
        },
        {
          label: language.modInventory.qtyRemaining,
          value: document.total_qty_difference,
          color: MISSING,
          backgroundColor: ORANGE_LIGHT,
        },
      ]}
    />
  </View>
);

function Progress({ line: { inoutitemsextref } }: { line: InventoryDocumentLine }) {
  const { qty_send, qty_received, qty_difference } = inoutitemsextref ?? {};
  return (
    <View style={styles.progress}>
      <Text style={TextStyles.regular14GreyDark}>{qty_send ?? '-'}</Text>
      <Icon name="arrow-right" size={14} color={GRAY_DARK} container={styles.arrow} />
      <Text style={TextStyles.regular14GreyDark}>{qty_received ?? '-'}</Text>
      <Text style={[TextStyles.semiBold, { color: MISSING }]}>({qty_difference ?? '-'})</Text>
    </View>
  );
}

/** A franchisor's transfers are mandatory for its outlets. */
function Required() {
  const isFranchisor = isOn(useSelectedStore().is_franchisor);
  return isFranchisor ? <StatusBadge text={language.modGlobal.required} color={GREEN} /> : null;
}

const styles = StyleSheet.create({
  totals: { paddingBottom: SPACE.m },
  progress: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  arrow: { width: 18, height: 18 },
});
