import {
  GET_INVENTORY_INCOMING_DETAIL_ACTION,
  GET_INVENTORY_OPNAME_DETAIL_ACTION,
  GET_INVENTORY_OUTGOING_DETAIL_ACTION,
  GET_INVENTORY_PRODUCTION_DETAIL_ACTION,
} from '@/actions/ServiceFacade';
import { mayOpenStockDocument, type useRights } from '@/components/SharedComponents';
import { textOf } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { Id } from '@/state/records';

/**
 * The stock documents that a store creates. Each starts as an editable draft and is read-only once posted or
 * cancelled.
 */
export const STOCK_DOCUMENT_KINDS = {
  incoming: {
    /** The permission module. */
    module: 'stock_in',
    read: GET_INVENTORY_INCOMING_DETAIL_ACTION,
    form: 'INVENTORY_INCOMING_FORM_SCREEN',
    draft: 'INVENTORY_INCOMING_DETAIL_SCREEN',
    line: 'INVENTORY_INCOMING_DETAIL_PRODUCT_SCREEN',
    view: 'INVENTORY_INCOMING_VIEW_SCREEN',
    /** Screen titles: `adding` for the form and the draft, `viewing` for the read-only view. */
    adding: 'modInventory.addIncomeStock',
    viewing: 'modInventory.detailIncomingStock',
  },
  outgoing: {
    module: 'stock_out_transfer',
    read: GET_INVENTORY_OUTGOING_DETAIL_ACTION,
    form: 'INVENTORY_OUTGOING_FORM_SCREEN',
    draft: 'INVENTORY_OUTGOING_DETAIL_SCREEN',
    line: 'INVENTORY_OUTGOING_DETAIL_PRODUCT_SCREEN',
    view: 'INVENTORY_OUTGOING_VIEW_SCREEN',
    adding: 'modInventory.addOutgoingStock',
    viewing: 'modInventory.detailOutgoingStock',
  },
  production: {
    module: 'production_stock',
    read: GET_INVENTORY_PRODUCTION_DETAIL_ACTION,
    form: 'INVENTORY_PRODUCTION_FORM_SCREEN',
    draft: 'INVENTORY_PRODUCTION_DETAIL_SCREEN',
    line: 'INVENTORY_PRODUCTION_DETAIL_PRODUCT_SCREEN',
    view: 'INVENTORY_PRODUCTION_VIEW_SCREEN',
    adding: 'modInventory.addStockProduction',
    viewing: 'modInventory.detailStockProduction',
  },
  opname: {
    module: 'opname_stock',
    read: GET_INVENTORY_OPNAME_DETAIL_ACTION,
    form: 'INVENTORY_OPNAME_FORM_SCREEN',
    draft: 'INVENTORY_OPNAME_DETAIL_SCREEN',
    line: 'INVENTORY_OPNAME_DETAIL_PRODUCT_SCREEN',
    view: 'INVENTORY_OPNAME_VIEW_SCREEN',
    adding: 'modInventory.addStockOpname',
    viewing: 'modInventory.detailStockOpname',
  },
} as const;

export type StockDocumentKind = keyof typeof STOCK_DOCUMENT_KINDS;

export const isDraft = ({ status }: { status?: string }) => status === 'D';

export type Can = ReturnType<typeof useRights>;

/** A stock count's draft is titled by its number, where that is known. */
export const draftTitle = (kind: StockDocumentKind, trans_no?: string) =>
  (kind === 'opname' && trans_no) || textOf(STOCK_DOCUMENT_KINDS[kind].adding);

type Opened = { id: Id; status?: string; trans_no?: string };

/**
 * Press handler that opens a draft in its editor and any other document in its view; undefined without
 * permission.
 */
export function documentOpener(kind: StockDocumentKind, can: Can, { id, status, trans_no }: Opened) {
  const { module, draft, view, viewing } = STOCK_DOCUMENT_KINDS[kind];
  if (!mayOpenStockDocument(can, module, { isDraft: isDraft({ status }) })) return undefined;
  return () =>
    NavigationService.navigate(
      'INVENTORY_NAVIGATOR',
      isDraft({ status })
        ? { screen: draft, params: { id, title: draftTitle(kind, trans_no) } }
        : { screen: view, params: { id, title: textOf(viewing) } },
    );
}
