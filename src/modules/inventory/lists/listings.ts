import {
  GET_INVENTORY_INCOMINGS_ACTION,
  GET_INVENTORY_OPNAMES_ACTION,
  GET_INVENTORY_OUTGOINGS_ACTION,
  GET_INVENTORY_PRODUCTIONS_ACTION,
  type InventoryDocument,
} from '@/actions/ServiceFacade';
import { counted, language } from '@/languages';
import type { StockDocumentKind } from '../kinds';
import type { StockListing } from '../useStockList';

type Listing = Omit<StockListing<InventoryDocument>, 'kind'> & {
  subtitle: (document: InventoryDocument) => string | null | undefined;
  facts: (document: InventoryDocument) => [string, string | null | undefined][];
};

const number = ['trans_no', 'modGlobal.noNumber'] as const;
const date = ['date', 'modGlobal.date'] as const;
const status = ['status', 'modGlobal.status'] as const;

const byUser = {
  sort: [number, date, ['created_by', 'modGlobal.createdBy'], status],
  subtitle: ({ fdate }) => fdate,
  facts: ({ created_by }) => [[language.modGlobal.createdBy, created_by]],
} satisfies Partial<Listing>;

export const LISTINGS: Record<StockDocumentKind, Listing> = {
  incoming: {
    read: GET_INVENTORY_INCOMINGS_ACTION,
    column: 'id',
    sort: [number, date, ['supplier_name', 'modGlobal.supplier'], status],
    subtitle: ({ ftotal_qty }) => counted(ftotal_qty, 'stockDraft.units'),
    facts: ({ supplier_name, fdate }) => [
      [language.supplier, supplier_name],
      [language.modInventory.createdDate, fdate],
    ],
  },
  outgoing: {
    read: GET_INVENTORY_OUTGOINGS_ACTION,
    column: 'id',
    sort: [number, date, ['transfer_to_store_name', 'modGlobal.transfer'], status],
    subtitle: ({ fdate }) => fdate,
    facts: ({ transfer_to_store_name, created_by }) => [
      [language.modGlobal.transferTo, transfer_to_store_name],
      [language.modGlobal.createdBy, created_by],
    ],
  },
  production: {
    ...byUser,
    read: GET_INVENTORY_PRODUCTIONS_ACTION,
    column: 'id',
  },
  opname: {
    ...byUser,
    read: GET_INVENTORY_OPNAMES_ACTION,
    column: 'trans_no',
  },
};
