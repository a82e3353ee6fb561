/*
 * Builds the request handlers of the marketplace integration: shops, orders, shipping, product
 * pairing, labels and the saving of orders as the store's own sales. A handler comes from giving a
 * step its market, whose name, states and field lists shape the reply. Orders stay in the
 * marketorder table, and order_id_zemtak on an order points to the sales order made from it.
 * Pairing has to come before saving, because save refuses an order with an item that has no
 * product_id. Removing a sale clears the link, after which the order can be saved again.
 */
import { ok } from '../engine/responses';
import { showNumber } from '../engine/display';
import { sendSheet } from '../engine/documents';
import { flag } from '../engine/lists';
import { filterRows, pageOf, sortRows } from '../engine/query';
import { Random } from '../engine/random';
import { byId, grouped, findOr404 } from '../engine/relations';
import { Refusal, type Call, type Handler, type Row } from '../engine/types';
import { labelPage } from '../pages/parcel';
import { marketOrder } from '../seed/marketplaces';
import { pickFields } from './marketplaceFields';
import {
  ACCEPTED,
  DONE,
  fullOrder,
  orderOf,
  REJECTED,
  SHIPPED,
  SHIPPING_FEE,
  shopee,
  shopsOf,
  showOrder,
  tokopedia,
  type Market,
} from './marketplaceOrders';
import { nextLineId } from './paperwork';
import { fullName } from './productSearch';
import { newOrder, recompute, setStatus } from './orders';

/** Creates the handler of one operation for a given marketplace. */
export type Step = (market: Market) => Handler;

/**
 * The item count, 0 for a shop without items, goes out under three names, and pickFields then cuts
 * the row down to the market's own field list.
 */
export const shops: Step = (market) => (call) => {
  const rows = shopsOf(call, market).map(({ shop_key, ...shop }) => {
    const total = (grouped(call, 'marketitem', 'shop').get(shop.id) ?? []).length;
    return {
      ...shop,
      shop_id: shop_key,
      store_seller_id: shop_key,
      total_of_product: total,
      total_products: total,
      [`total_product_${market.name}`]: total,
    };
  });
  const { part, meta } = pageOf(filterRows(rows, call.query, { search: ['shop_name'] }), call.query);
  return ok(
    part.map((shop) => pickFields(shop, market.fields.shop)),
    { meta },
  );
};

export const orders: Step = (market) => (call) => {
  const rows = (grouped(call, 'marketorder', 'market').get(market.name) ?? []).map((row) =>
    showOrder(call, market, row),
  );
  const find = (query: Row) =>
    filterRows(rows, query, { search: ['invoice_num', 'buyer_name', 'shop_name'] });
  // Sorting has to sit between filtering and paging: done after the cut, it would order the rows
  // within one page but not across pages.
  const { part, meta } = pageOf(sortRows(find(call.query), call.query, { sort: '-buy_date' }), call.query);
  if (market !== tokopedia && market !== shopee) return ok(part, { meta });
  // Counts over the matching orders with the saved-state filter taken out. With 5 matches of which
  // 2 are saved, the reply says 2 and 3 even while the page lists saved orders alone.
  const both = find(withoutSaveState(call.query));
  const total_saved = both.filter((row) => row.status_save).length;
  return ok(part, { meta, total_saved, total_unsaved: both.length - total_saved });
};

/** The totals cover both saved and unsaved orders, whatever the filter. */
const withoutSaveState = (query: Row): Row =>
  Object.fromEntries(
    Object.entries(query).filter(([key, value]) => key !== 'status_save' && value !== 'status_save'),
  );

export const detail: Step = (market) => (call) => ok(showOrder(call, market, orderOf(call, market), true));

/**
 * The ids count from 1 while market.states is indexed from 0 by state number, so an order whose
 * state is 2 appears here under id 3.
 */
export const stateList: Step = (market) => (call) =>
  ok(
    market.states.map(([code, ...words], index) => ({
      id: index + 1,
      [`status_code_${market.name}`]: code,
      name: call.say(...words),
    })),
    { meta: { current_page: 1, last_page: 1, total: market.states.length } },
  );

/** Each sync generates one or two new orders. */
export const syncOrders: Step = (market) => (call) => {
  // A body value wins over the query. With neither, wanted is empty and the first connected shop
  // is taken; otherwise it may be the shop's id or its shop_key, compared as text.
  const wanted = String({ ...call.query, ...call.body }[market.shopKey] ?? '');
  const shop = shopsOf(call, market).find(
    (row) => !wanted || [row.id, row.shop_key].some((key) => String(key) === wanted),
  );
  if (!shop) throw new Refusal(422, call.say('Toko belum terhubung', 'This shop is not connected'));
  const rows = call.rows('marketorder');
  const random = new Random(`${market.name}:${rows.length}`);
  const products = grouped(call, 'marketitem', 'shop').get(shop.id)!;
  for (let count = random.between(1, 2); count > 0; count--)
    call.db.insert(
      'marketorder',
      marketOrder({ random, now: call.db.clock() }, shop, products, count),
      call.store,
    );
  return synced(call);
};

const synced = (call: Call) => {
  const message = call.say('Sinkronisasi berhasil', 'Synchronised');
  return ok({ message }, { message });
};

/**
 * Turns a marketplace order into a paid sales order and links the two. Both refusals come before
 * the first write, so a refused order is left as it was and saveMany can go on with the next.
 */
const save = (call: Call, market: Market, row: Row) => {
  // Price and pairing come from the marketitem row, the quantity from the order line. A line whose
  // item is not found has no product_id and is refused below.
  const items = row.lines.map((line: Row) => ({ ...byId(call, 'marketitem', line.item), qty: line.qty }));
  if (items.some((item: Row) => !item.product_id))
    throw new Refusal(
      422,
      call.say('Masih ada produk yang belum terhubung', 'Some products are not connected yet'),
    );
  if (row.order_id_zemtak)
    throw new Refusal(422, call.say('Pesanan sudah disimpan', 'The order is saved already'));
  const sale = newOrder(call, {
    order_date: row.buy_date,
    customer_name: row.buyer_name,
    order_source: market.letter,
    shipping_to: row.buyer_name,
    shipping_phone: row.buyer_phone,
    shipping_address: row.address_full,
    shipping_courier_name: row.shipping_agency,
    shipping_cost: SHIPPING_FEE,
  });
  sale.orderitems = items.map(({ product_id, product_variant_id, qty, price }: Row) => ({
    id: nextLineId(call),
    sales_order_id: sale.id,
    product_id,
    product_variant_id,
    qty,
    price,
    cost: byId(call, 'product', product_id)?.buy_price ?? 0,
    discount: 0,
    discount_percentage: 0,
    note: '',
  }));
  // Has to run before paid_amount copies total_amount: the lines were attached after newOrder ran,
  // so the total does not cover them until then.
  recompute(sale);
  Object.assign(sale, { paid_amount: sale.total_amount, is_paid: 1 });
  row.order_id_zemtak = sale.id;
  // States other than these three yield undefined, and the sale then keeps the status it already
  // has.
  const status = { [DONE]: 'Z', [SHIPPED]: 'S', [REJECTED]: 'X' }[row.state as number];
  if (status) setStatus(call, sale, status);
};

export const saveOne: Step = (market) => (call) => {
  const row = orderOf(call, market);
  save(call, market, row);
  return ok(showOrder(call, market, row));
};

/**
 * Accepts the entries as a list, under orders or data, or as the body itself. flat lets one object
 * and an array pass alike: { orders: [a, b] } gives [a, b], and a bare { id: 5 } gives a list of
 * that one entry.
 */
const listed = (call: Call): Row[] =>
  call.list.length ? call.list : [call.body.orders ?? call.body.data ?? call.body].flat();

/** Saves the orders it can and reports the failures. */
export const saveMany: Step = (market) => (call) => {
  const failed: Row[] = [];
  for (const entry of listed(call)) {
    // The lookup stands outside the try, so an error from orderOf ends the request instead of
    // joining the list of failures.
    const row = orderOf(call, market, entry);
    try {
      save(call, market, row);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      const entry = pickFields(showOrder(call, market, row), 'id invoice_num package_id image');
      failed.push({ ...entry, message: error.message });
    }
  }
  return ok(failed, { failed_save: failed.length });
};

/** Deletes the linked sales orders and, unless `onlySale`, the marketplace orders too. */
const remove =
  (market: Market, onlySale?: boolean): Handler =>
  (call) => {
    for (const entry of listed(call)) {
      const row = orderOf(call, market, entry);
      const sales = call.rows('order');
      // Gives -1 for an order that was never saved or whose sale is already gone. The check below
      // matters, since splice(-1, 1) would take out the last sale.
      const sale = sales.findIndex((order) => order.id === row.order_id_zemtak);
      if (sale >= 0) sales.splice(sale, 1);
      row.order_id_zemtak = null;
      const rows = call.rows('marketorder');
      // An entry can ask through only_delete_order_zemtak to keep its marketplace order. indexOf
      // compares by identity, so row must be the stored object and not a copy.
      if (!onlySale && !flag(entry.only_delete_order_zemtak)) rows.splice(rows.indexOf(row), 1);
    }
    return ok({});
  };

export const removeAll: Step = (market) => remove(market);

export const removeSale: Step = (market) => remove(market, true);

/**
 * Takes the target state first and then returns a step. With an empty list, orderOf gets undefined
 * as its entry and works from the call, as in the single-order steps. Orders in state DONE or
 * above count as closed.
 */
export const moveTo =
  (state: number): Step =>
  (market) =>
  (call) => {
    const rows = (call.list.length ? call.list : [undefined]).map((entry) => orderOf(call, market, entry));
    for (const row of rows) {
      if (row.state >= DONE) throw new Refusal(422, call.say('Pesanan sudah ditutup', 'The order is closed'));
      row.state = state;
    }
    return ok({});
  };

/** Lazada's order update, of which only the rejection is used. */
export const reject: Step = (market) => (call) => {
  const { status, reason_id } = call.body;
  // A reason sent as "7" passes because of Number, while 5 and 6 are not in REASONS and are
  // refused. The reason is checked here but not stored on the order.
  if (status !== market.states[REJECTED]![0] || !REASONS.some(([code]) => code === Number(reason_id)))
    throw new Refusal(422, call.say('Status atau alasan tidak dikenal', 'Unknown status or reason'));
  return moveTo(REJECTED)(market)(call);
};

/** Ships the order; for a pickup, the courier is booked first. */
export const ship: Step = (market) => (call) => {
  const row = orderOf(call, market);
  // The maximum keeps an order that is already further along from falling back to ACCEPTED.
  row.state = Math.max(row.state, ACCEPTED);
  row.awb = `ZB${row.number}`;
  if (call.body.option_shipping === 'pick up') row.booked = call.db.clock().getTime();
  return ok(showOrder(call, market, row));
};

export const saleStatus: Step = (market) => (call) => {
  const row = orderOf(call, market);
  const sent = call.body.status_code_zemtak ?? call.body.status;
  // An order without a linked sale has no status to set, and the reply then shows it unchanged.
  if (row.order_id_zemtak) setStatus(call, findOr404(call, 'order', row.order_id_zemtak), sent);
  return ok(showOrder(call, market, row));
};

/** The store's products and variants that an order line can be paired with. */
export const candidates: Step = (market) => (call) => {
  const variants = grouped(call, 'productvariants', 'product_id');
  // A product with variants yields one row per variant, a product without them one row for itself,
  // through the [undefined] fallback. Three variants give three rows of type V. The id is then the
  // variant's, which is why pair needs to know the type, sent as source_product.
  const rows = call.rows('product').flatMap((product) =>
    (variants.get(product.id) ?? [undefined]).map((variant) => {
      const own = variant ?? product;
      return {
        id: own.id,
        type: variant ? 'V' : 'P',
        name: fullName(product, variant),
        photo_md: own.photo_md || product.photo_md,
        qty: Number(product.track_inventory) === 1 ? own.stock_qty : 'Unlimited',
        sku: own.sku,
        sell_price: own.sell_price,
        discount_product: 0,
        category: product.product_group_name,
        fsell_price_pos: showNumber(own.sell_price_pos),
        fprice: showNumber(own.sell_price),
      };
    }),
  );
  const { part, meta } = pageOf(filterRows(rows, call.query, { search: ['name', 'sku'] }), call.query);
  return ok(
    part.map((row) => pickFields(row, market.fields.product)),
    { meta },
  );
};

export const pair: Step = (market) => (call) => {
  const { product_id, product_id_zemtak, source_product } = call.body;
  const item = findOr404(call, 'marketitem', call.body[`product_id_${market.name}`] ?? product_id);
  const variant = source_product === 'V' ? findOr404(call, 'productvariants', product_id_zemtak) : undefined;
  const product = findOr404(call, 'product', variant?.product_id ?? product_id_zemtak);
  // product_id is the parent product even for a variant, and 0 stands for no variant. save copies
  // both onto the lines of the sale.
  Object.assign(item, { product_id: product.id, product_variant_id: variant?.id ?? 0 });
  return ok({});
};

export const product: Step = () => (call) =>
  ok(
    pickFields(
      findOr404(call, 'marketitem', call.rest[0] ?? call.query.product_id ?? call.query.id),
      'id name price stock',
    ),
  );

const REASONS: [number, string, string][] = [
  [1, 'Stok produk habis', 'Out of stock'],
  [2, 'Varian tidak tersedia', 'Variant not available'],
  [3, 'Harga atau berat salah', 'Wrong price or weight'],
  [4, 'Toko sedang tutup', 'The shop is closed'],
  [7, 'Kurir bermasalah', 'Trouble with the courier'],
  [8, 'Permintaan pembeli', "At the buyer's wish"],
];

export const reasons: Step = (market) => (call) =>
  ok(
    REASONS.map(([code, ...words]) => {
      const text = call.say(...words);
      return pickFields({ id: code, code, name: text, description: text }, market.fields.reason);
    }),
  );

export const reasonTexts: Step = () => (call) => ok(REASONS.map(([, ...words]) => call.say(...words)));

export const label: Step = (market) => (call) =>
  labelPage(
    fullOrder(call, market, orderOf(call, market)),
    call.query.doc_type === 'invoice' ? `Invoice ${market.title}` : market.title,
  );

export const labels: Step = (market) => (call) =>
  labelPage(fullOrder(call, market, orderOf(call, market, listed(call)[0])), market.title);

export const document: Step = (market) => (call) => {
  const order = fullOrder(call, market, orderOf(call, market));
  // The query is replaced so that the sheet is asked for as a PDF, whatever the request says.
  return sendSheet(
    {
      title: order.invoice_num,
      columns: ['Produk', 'SKU', 'Jumlah', 'Harga'],
      rows: order.products.map((line: Row) => [line.name, line.sku, line.qty, showNumber(line.price)]),
    },
    { ...call, query: { type: 'pdf' } },
  );
};

/** Clears the order's `edited` flag once the seller has seen the change. */
export const acknowledgeEdit: Step = (market) => (call) => {
  orderOf(call, market).edited = 0;
  return ok({});
};

/**
 * Gives the reply of a sync without creating orders, and does not depend on the market.
 */
export const refreshed: Step = () => synced;
