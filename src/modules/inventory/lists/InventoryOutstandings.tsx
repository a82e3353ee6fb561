import { GET_INVENTORY_OUTSTANDINGS_ACTION, type InventoryTransfer } from '@/actions/ServiceFacade';
import {
  DocumentList,
  DocumentRow,
  FilterSheet,
  getColorInventory,
  MainButton,
  StatusBadge,
  useMay,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { transferDates } from '../transfers';
import { useStockList, type StockListing } from '../useStockList';

const listing: StockListing<InventoryTransfer> = {
  read: GET_INVENTORY_OUTSTANDINGS_ACTION,
  column: 'trans_no',
  sort: [
    ['trans_no', 'modGlobal.noNumber'],
    ['date', 'modGlobal.date'],
    ['status_stock', 'modGlobal.status'],
  ],
  kind: 'outstanding',
};

/** Transfers from other stores, received or not. */
export function InventoryOutstandings() {
  const { list, frame, sheet } = useStockList(listing);
  const may = useMay('stock_outstanding');
  const title = language.modGlobal.outstandingStockDetail;

  const open = ({ in_out_id }: InventoryTransfer) =>
    NavigationService.navigate('INVENTORY_NAVIGATOR', {
      screen: 'INVENTORY_OUTSTANDING_VIEW_SCREEN',
      params: { id: in_out_id, title },
    });
  const receive = () =>
    NavigationService.navigate('INVENTORY_NAVIGATOR', {
      screen: 'INVENTORY_OUTSTANDING_BULK_POST_SCREEN',
      params: { title },
    });

  return (
    <>
      <DocumentList
        {...frame}
        count={undefined}
        top={
          list.phase !== 'loading' && may('update') ? (
            <MainButton
              title={language.modInventory.postIncomingStock}
              onPress={receive}
              containerStyle={{ marginBottom: 12 }}
            />
          ) : null
        }
      >
        {(transfer) => (
          <DocumentRow
            number={transfer.trans_no}
            subtitle={transferDates(transfer)}
            status={
              <StatusBadge text={transfer.status_stock} color={getColorInventory(transfer.status_stock)} />
            }
            facts={[
              { label: language.modGlobal.totalQty, value: String(transfer.total_qty_send ?? '') },
              { label: language.modGlobal.remainingQty, value: String(transfer.total_qty_difference ?? '') },
            ]}
            onPress={may('show') ? () => open(transfer) : undefined}
          />
        )}
      </DocumentList>
      <FilterSheet {...sheet} />
    </>
  );
}
