import type { DecimalValue, Id } from '@/state/records';

/** Draft, posted, cancelled. */
export type DocumentStatus = 'D' | 'P' | 'X';

/** Incoming, outgoing, produced. */
export type StockDocumentType = 'I' | 'O' | 'P';

export type NewStockDocumentBody = {
  date: string;
  note: string;
  type?: StockDocumentType;
  is_transfer?: 1;
  to_store_id?: Id | null;
};

/** `pk` is the document and `id` the line; a stock count swaps them. */
type Ids = { id?: Id; pk?: Id };

type LineFields = {
  /** Comma-separated, as are the unit ids. */
  product_ids?: string;
  product_uom_id?: Id | null;
  type?: StockDocumentType;
  qty?: DecimalValue;
  new_buy_price?: DecimalValue | null;
  rack?: string;
  expired_date?: string;
  serials?: string;
  /** "HH:mm" */
  time?: string;
};

type DocumentFields = {
  name?: 'date' | 'note' | 'supplier';
  value?: string;
  supplier_id?: Id | null;
  reason_id?: Id;
  reason_other?: string;
  status?: DocumentStatus;
  record_to_report_profit_loss?: 0 | 1;
};

/** Each `DraftEdit` sends the ids and the few fields that it changes. */
export type DraftBody = Ids & LineFields & DocumentFields;
