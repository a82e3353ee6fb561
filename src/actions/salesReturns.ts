import { readList, readOne, write, type Prepared } from '@/services/factories';
import type { NewOrderReturnBody, OrderReturnLineBody, ReturnAttributeBody } from './bodies/orders';
import type { CustomerRecord } from './customers';
import type { PacketPart } from './orders';
import type { DecimalValue, Id } from '@/state/records';

export type SalesReturnLine = {
  id: Id;
  sales_return_id?: Id;
  product_name?: string | null;
  product_variant_name?: string | null;
  product_sku?: string | null;
  product_combo_name?: string | null;
  product_photo_md?: string | null;
  products?: PacketPart[];
  qty?: DecimalValue;
  uom_name?: string | null;
  price?: DecimalValue;
  fprice?: string;
  famount?: string;
  /** The ordered quantity, which is the most that can be returned. */
  sales_order_item_qty?: DecimalValue;
  reason_name?: string | null;
};

export type SalesReturnRecord = {
  id: Id;
  return_no: string;
  return_date?: string;
  status: string;
  status_desc?: string;
  customer_text?: string | null;
  notes?: string | null;
  currency_id?: string;
  additional_amount?: DecimalValue;
  additional_description?: string | null;
  fadditional_amount?: string;
  fsubtotal_amount?: string;
  ftotal_amount?: string;
  returnitems?: SalesReturnLine[];
};

/** Whose goods come back. The service doesn't send it with the return. */
export type ReturnSource = { customer?: CustomerRecord; order?: { id: Id; order_no: string } };

type Unit = { id: Id; uom_name?: string | null };

export type ReturnableLine = {
  sales_return_id: Id;
  sales_order_item_id: Id;
  product_combo_name?: string | null;
  product_item?: string | null;
  qty?: DecimalValue;
  sales_order_item_qty?: DecimalValue;
  product_uom?: { default_uom?: Unit | null; uoms?: Unit[] } | null;
};

export const GET_RETURN_ORDERS_ACTION = readList<SalesReturnRecord>('RETURN_ORDER');
export const GET_RETURN_ORDER_ACTION = readOne<SalesReturnRecord>('RETURN_ORDER');
export const GET_REFUNDABLE_ORDERS_ACTION = readList<{ id: Id; order_no: string }>('RETURN_REFUNDABLE_ORDER');
export const GET_RETURN_ORDER_RETURNABLE_ACTION = readList<ReturnableLine>('RETURN_ORDER_RETURNABLE');
const reasons = readList<{ id: Id; name: string }>('RETURN_ORDER_REASONS', {
  name: 'GET_RETURN_ORDER_REASONS_ACTION',
});
export const GET_RETURN_ORDER_REASONS_ACTION = () => reasons();

const added = { done: 'successfully_added' } as const;
const quietly = { done: 'successfully_updated', overlay: false } as const;

export const ADD_RETURN_ORDER_ACTION = write<SalesReturnRecord, NewOrderReturnBody>(
  'POST',
  'RETURN_ORDER',
  added,
);
export const ADD_RETURN_ORDER_ITEM_ACTION = write<unknown, Prepared<OrderReturnLineBody>>(
  'POST',
  'RETURN_ORDER_ADD_ITEM',
  added,
);
type LinePlace = { return_id: Id; id: Id };
/** A quantity of 0 removes the line. */
export const UPDATE_RETURN_ORDER_ITEM_ACTION = write<
  unknown,
  (LinePlace & { qty: 0 }) | Prepared<LinePlace & { qty: DecimalValue; price: DecimalValue }>
>('POST', 'RETURN_ORDER_UPDATE_ITEM', quietly);
export const UPDATE_RETURN_ORDER_STATUS_ACTION = write<unknown, Prepared<{ return_id: Id; status: string }>>(
  'POST',
  'RETURN_ORDER_STATUS',
  quietly,
);
export const UPDATE_RETURN_ORDER_NUMBER_ACTION = write<
  unknown,
  { return_id: Id; customer_id?: Id; order_id?: Id; order_no?: string }
>('POST', 'RETURN_ORDER_UPDATE_ORDER', quietly);
export const UPDATE_RETURN_ORDER_ADDITIONAL_ACTION = write<
  unknown,
  Prepared<{ return_id: Id; additional_amount: DecimalValue; additional_description: string }>
>('POST', 'RETURN_ORDER_ADDITIONAL', quietly);
export const UPDATE_RETURN_ORDER_ATTRIBUTE_ACTION = write<unknown, ReturnAttributeBody>(
  'POST',
  'RETURN_ORDER_ATTR',
  quietly,
);
