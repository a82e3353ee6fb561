import type { InventoryDocument } from '@/actions/ServiceFacade';
import {
  DocumentList,
  DocumentRow,
  FilterSheet,
  getColorInventory,
  StatusBadge,
  useMay,
  useRights,
} from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { documentOpener, STOCK_DOCUMENT_KINDS, type StockDocumentKind } from '../kinds';
import { LISTINGS } from './listings';
import { useStockList } from '../useStockList';

const openSetting = () =>
  NavigationService.navigate('INVENTORY_NAVIGATOR', {
    screen: 'INVENTORY_INCOMING_SETTING_SCREEN',
    params: { title: language.modInventory.incomeStockAdjust },
  });

function Documents({ kind }: { kind: StockDocumentKind }) {
  const { module, form, adding } = STOCK_DOCUMENT_KINDS[kind];
  const listing = LISTINGS[kind];
  const { frame, sheet } = useStockList({ ...listing, kind });
  const may = useMay(module);
  const can = useRights();

  const openerOf = ({ id, status, trans_no }: InventoryDocument) =>
    documentOpener(kind, can, { id, status, trans_no });
  const add = () =>
    NavigationService.navigate('INVENTORY_NAVIGATOR', {
      screen: form,
      params: { title: textOf(adding) },
    });

  return (
    <>
      <DocumentList {...frame} onAdd={may('store') ? add : undefined} addLabel={adding}>
        {(document) => (
          <DocumentRow
            number={document.trans_no}
            subtitle={listing.subtitle(document)}
            status={
              <StatusBadge text={document.status_desc} color={getColorInventory(document.status_desc)} />
            }
            facts={listing.facts(document).map(([label, value]) => ({ label, value }))}
            onPress={openerOf(document)}
          />
        )}
      </DocumentList>
      <FilterSheet
        {...sheet}
        topButton={
          kind === 'incoming' && may('update')
            ? { title: language.modGlobal.setting, icon: 'settings', onPress: openSetting }
            : undefined
        }
      />
    </>
  );
}

export const InventoryIncomings = () => <Documents kind="incoming" />;
export const InventoryOutgoings = () => <Documents kind="outgoing" />;
export const InventoryProductions = () => <Documents kind="production" />;
export const InventoryOpname = () => <Documents kind="opname" />;
