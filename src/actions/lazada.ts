import { read, readList, write } from '@/services/factories';
import type { Id } from '@/state/records';
import { htmlResponse, type MarketplaceOrder } from './marketplaceOrders';
import { createStandardApi } from './standardMarketplace';

// Unchecked against the real service, except for the paths, the order's two fields and the document request.

export type LazadaOrder = MarketplaceOrder & { order_no_lazada?: Id; seller_lazada_id?: Id };
export type LazadaRejectReason = { id: Id; name: string };
export type LazadaDocument = 'shippingLabel' | 'invoice';

const REJECTED = 'canceled';

export const isLazadaRejected = ({ status }: LazadaOrder) => status === REJECTED;

const keysOf = ({ id, seller_lazada_id, order_no_lazada }: LazadaOrder) => ({
  id,
  seller_lazada_id,
  order_no_lazada,
});

export const lazadaApi = createStandardApi({ prefix: 'SALES_LAZADA', shopKey: 'seller_lazada_id', keysOf });

const readReasons = readList<LazadaRejectReason>('SALES_LAZADA_REJECT_REASONS', {
  name: 'GET_SALES_LAZADA_REJECT_REASONS_ACTION',
  overlay: true,
  fail: 'both',
});
export const GET_SALES_LAZADA_REJECT_REASONS_ACTION = ({ seller_lazada_id }: LazadaOrder) =>
  readReasons({ seller_lazada_id });

// Rejecting has no known endpoint; the order update is the only one that fits.
const updateOrder = write<
  unknown,
  { id: Id; seller_lazada_id?: Id; order_no_lazada?: Id; status: string; reason_id: Id; comment?: string }
>('POST', 'SALES_LAZADA_ORDER_UPDATE', {
  name: 'POST_SALES_LAZADA_REJECT_ACTION',
  done: 'success',
});
export const POST_SALES_LAZADA_REJECT_ACTION = (
  order: LazadaOrder,
  reason: LazadaRejectReason,
  comment: string,
) => updateOrder({ ...keysOf(order), status: REJECTED, reason_id: reason.id, ...(comment && { comment }) });

const readDocument = read<string>('SALES_LAZADA_DOWNLOAD_HTML', {
  name: 'GET_SALES_LAZADA_DOWNLOAD_HTML_ACTION',
  ...htmlResponse,
});
export const GET_SALES_LAZADA_DOWNLOAD_HTML_ACTION = (
  { order_no_lazada, seller_lazada_id }: LazadaOrder,
  doc_type: LazadaDocument,
) => readDocument({ order_no_lazada, seller_lazada_id, doc_type });
