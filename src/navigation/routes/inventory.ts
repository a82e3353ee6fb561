import type { InventoryDocument, InventoryDocumentLine, StockMovementRow } from '@/actions/inventory';
import type { Id } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';
import type { Shown, Titled } from './params';

type Line = Titled & {
  id: Id;
  item: InventoryDocumentLine;
  /** It was set on the line's stepper and may not be stored yet. */
  qty?: number;
  /** Gets the document with the change, if the answer held it. */
  onSaved?: (document?: InventoryDocument) => void;
};

/** The callback gets the picked products and, for a stock count, the time and the quantity. */
type Picks = {
  title: string;
  handlerApplyAddProduct(products: unknown, time?: unknown, quantity?: unknown): Promise<{ status: boolean }>;
};

export type InventoryRoutes = {
  INVENTORY_MOVEMENT_DETAIL_SCREEN: StockMovementRow & { title: string; startDate: string; endDate: string };
  INVENTORY_OPNAME_FORM_SCREEN: Titled;
  INVENTORY_PRODUCTION_FORM_SCREEN: Titled;
  INVENTORY_INCOMING_FORM_SCREEN: Titled;
  INVENTORY_OUTGOING_FORM_SCREEN: Titled;
  INVENTORY_OPNAME_DETAIL_SCREEN: Shown;
  INVENTORY_OPNAME_DETAIL_PRODUCT_SCREEN: Line;
  INVENTORY_OPNAME_VIEW_SCREEN: Shown;
  INVENTORY_OPNAME_VIEW_PRODUCT_SCREEN: Line;
  INVENTORY_OPNAME_ADD_PRODUCT_SCREEN: Picks;
  INVENTORY_PRODUCTION_DETAIL_SCREEN: Shown;
  INVENTORY_PRODUCTION_DETAIL_PRODUCT_SCREEN: Line;
  INVENTORY_PRODUCTION_VIEW_SCREEN: Shown;
  INVENTORY_PRODUCTION_VIEW_PRODUCT_SCREEN: Line;
  INVENTORY_INCOMING_DETAIL_SCREEN: Shown;
  INVENTORY_INCOMING_DETAIL_PRODUCT_SCREEN: Line;
  INVENTORY_INCOMING_VIEW_SCREEN: Shown;
  INVENTORY_INCOMING_VIEW_PRODUCT_SCREEN: Line;
  INVENTORY_INCOMING_ADD_PRODUCT_SCREEN: Picks;
  INVENTORY_INCOMING_SETTING_SCREEN: Titled;
  INVENTORY_OUTGOING_DETAIL_SCREEN: Shown;
  INVENTORY_OUTGOING_DETAIL_PRODUCT_SCREEN: Line;
  INVENTORY_OUTGOING_VIEW_SCREEN: Shown;
  INVENTORY_OUTGOING_VIEW_PRODUCT_SCREEN: Line;
  INVENTORY_OUTSTANDING_VIEW_SCREEN: Shown;
  INVENTORY_OUTSTANDING_VIEW_PRODUCT_SCREEN: Line;
  INVENTORY_OUTSTANDING_BULK_POST_SCREEN: Titled;
  INVENTORY_SCAN_BARCODE: Titled & { stock_opname_id: Id };
};

const forms = () => import('@/modules/inventory/drafts/DocumentForms');
const drafts = () => import('@/modules/inventory/drafts/DraftEditors');
const draftLines = () => import('@/modules/inventory/drafts/LineEditors');
const pickers = () => import('@/modules/inventory/drafts/ProductPickers');
const views = () => import('@/modules/inventory/views/DocumentViews');
const lines = () => import('@/modules/inventory/views/LineViews');

/** Stock documents: "form" screens create one, "detail" screens edit a draft, "view" screens show a posted one. */
export const InventoryNavigator = makeStack<InventoryRoutes>({
  INVENTORY_MOVEMENT_DETAIL_SCREEN: {
    screen: screen(
      () => import('@/modules/inventory/movement/InventoryMovementDetail'),
      'InventoryMovementDetail',
    ),
    header: 'detail',
  },
  INVENTORY_OPNAME_FORM_SCREEN: { screen: screen(forms, 'InventoryOpnameForm'), header: 'form' },
  INVENTORY_PRODUCTION_FORM_SCREEN: { screen: screen(forms, 'InventoryProductionForm'), header: 'form' },
  INVENTORY_INCOMING_FORM_SCREEN: { screen: screen(forms, 'InventoryIncomingForm'), header: 'form' },
  INVENTORY_OUTGOING_FORM_SCREEN: { screen: screen(forms, 'InventoryOutgoingForm'), header: 'form' },
  INVENTORY_OPNAME_DETAIL_SCREEN: { screen: screen(drafts, 'InventoryOpnameDetail'), header: 'form' },
  INVENTORY_OPNAME_DETAIL_PRODUCT_SCREEN: {
    screen: screen(draftLines, 'InventoryOpnameDetailProduct'),
    header: 'detail',
  },
  INVENTORY_OPNAME_VIEW_SCREEN: { screen: screen(views, 'InventoryOpnameView'), header: 'form' },
  INVENTORY_OPNAME_VIEW_PRODUCT_SCREEN: {
    screen: screen(lines, 'InventoryOpnameViewProduct'),
    header: 'detail',
  },
  INVENTORY_OPNAME_ADD_PRODUCT_SCREEN: {
    screen: screen(pickers, 'InventoryOpnameAddProduct'),
    header: 'detail',
  },
  INVENTORY_PRODUCTION_DETAIL_SCREEN: { screen: screen(drafts, 'InventoryProductionDetail'), header: 'form' },
  INVENTORY_PRODUCTION_DETAIL_PRODUCT_SCREEN: {
    screen: screen(draftLines, 'InventoryProductionDetailProduct'),
    header: 'detail',
  },
  INVENTORY_PRODUCTION_VIEW_SCREEN: { screen: screen(views, 'InventoryProductionView'), header: 'form' },
  INVENTORY_PRODUCTION_VIEW_PRODUCT_SCREEN: {
    screen: screen(lines, 'InventoryProductionViewProduct'),
    header: 'detail',
  },
  INVENTORY_INCOMING_DETAIL_SCREEN: { screen: screen(drafts, 'InventoryIncomingDetail'), header: 'form' },
  INVENTORY_INCOMING_DETAIL_PRODUCT_SCREEN: {
    screen: screen(draftLines, 'InventoryIncomingDetailProduct'),
    header: 'detail',
  },
  INVENTORY_INCOMING_VIEW_SCREEN: { screen: screen(views, 'InventoryIncomingView'), header: 'form' },
  INVENTORY_INCOMING_VIEW_PRODUCT_SCREEN: {
    screen: screen(lines, 'InventoryIncomingViewProduct'),
    header: 'detail',
  },
  INVENTORY_INCOMING_ADD_PRODUCT_SCREEN: {
    screen: screen(pickers, 'InventoryIncomingAddProduct'),
    header: 'detail',
  },
  INVENTORY_INCOMING_SETTING_SCREEN: {
    screen: screen(
      () => import('@/modules/inventory/drafts/InventoryIncomingSetting'),
      'InventoryIncomingSetting',
    ),
    header: 'detail',
  },
  INVENTORY_OUTGOING_DETAIL_SCREEN: { screen: screen(drafts, 'InventoryOutgoingDetail'), header: 'form' },
  INVENTORY_OUTGOING_DETAIL_PRODUCT_SCREEN: {
    screen: screen(draftLines, 'InventoryOutgoingDetailProduct'),
    header: 'detail',
  },
  INVENTORY_OUTGOING_VIEW_SCREEN: { screen: screen(views, 'InventoryOutgoingView'), header: 'form' },
  INVENTORY_OUTGOING_VIEW_PRODUCT_SCREEN: {
    screen: screen(lines, 'InventoryOutgoingViewProduct'),
    header: 'detail',
  },
  INVENTORY_OUTSTANDING_VIEW_SCREEN: {
    screen: screen(
      () => import('@/modules/inventory/views/InventoryOutstandingView'),
      'InventoryOutstandingView',
    ),
    header: 'form',
  },
  INVENTORY_OUTSTANDING_VIEW_PRODUCT_SCREEN: {
    screen: screen(lines, 'InventoryOutstandingViewProduct'),
    header: 'detail',
  },
  INVENTORY_OUTSTANDING_BULK_POST_SCREEN: {
    screen: screen(
      () => import('@/modules/inventory/lists/InventoryOutstandingBulkPost'),
      'InventoryOutstandingBulkPost',
    ),
    header: 'detail',
  },
  INVENTORY_SCAN_BARCODE: {
    screen: screen(() => import('@/modules/inventory/drafts/ScanBarcode'), 'ScanBarcode'),
    header: 'detail',
  },
});
