import type { DecimalValue, SalesOrderRecord } from '@/actions/ServiceFacade';
import type { ProductPickResult } from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import { roundMoney } from '@/utils';

export const productsBody = (order_id: Id, { products, qty }: ProductPickResult) => ({
  order_id,
  item_products: products.map(({ product_id }) => product_id).join(','),
  item_qty: qty,
  product_uom_id: products.map(({ product_uom }) => product_uom?.id ?? '').join(','),
});

/** Request body for adding a packet, with the option chosen for each of its products. */
export const packetBody = (order_id: Id, { combo, qty }: ProductPickResult) => ({
  order_id,
  item_combo_id: combo?.id,
  item_combo_qty: qty,
  ...Object.fromEntries(
    (combo?.products ?? []).map((product, place) => [
      `item_combo_${product.id}_${place}`,
      `${product.product_id ?? ''}|${product.product_variant_id ?? ''}`,
    ]),
  ),
});

export const PERCENTAGE = 0;
export const CODE = 2;
export type Discount = { kind: number; value: DecimalValue };

/** A percentage is sent as an amount. */
export const discountBody = ({ kind, value }: Partial<Discount>, { id, order_amount }: SalesOrderRecord) => ({
  pk: id,
  value: kind === PERCENTAGE ? roundMoney((Number(order_amount ?? 0) / 100) * Number(value)) : value,
});
