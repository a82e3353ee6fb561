import { sum } from '../engine/lists';
import { byId, grouped } from '../engine/relations';
import { Refusal, type Call, type Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { FIELDS, pickFields, type Fields } from './marketplaceFields';

type State = [code: string, indonesian: string, english: string];

export type Market = {
  id: number;
  name: string;
  fields: Fields;
  /** The request field that identifies the shop in a sync. */
  shopKey: string;
  title: string;
  color: string;
  /** The channel code of sales orders created from this marketplace. */
  letter: string;
  /** New, accepted, shipped, done, rejected. */
  states: State[];
};

export const NEW = 0;

export const ACCEPTED = 1;

export const SHIPPED = 2;

export const DONE = 3;

export const REJECTED = 4;

const states = (...codes: string[]): State[] => {
  const words: [string, string][] = [
    ['Pesanan baru', 'New order'],
    ['Diproses', 'In process'],
    ['Dikirim', 'Shipped'],
    ['Selesai', 'Completed'],
    ['Ditolak', 'Rejected'],
  ];
  return codes.map((code, index) => [code, ...words[index]!]);
};

export const tokopedia: Market = {
  id: 1,
  name: 'tokopedia',
  fields: FIELDS.tokopedia,
  shopKey: 'merchant_tokopedia_id',
  title: 'Tokopedia',
  color: '#42b549',
  letter: 'K',
  states: states('220', '400', '500', '700', '10'),
};

export const shopee: Market = {
  id: 2,
  name: 'shopee',
  fields: FIELDS.shopee,
  shopKey: 'shopee_shop_id',
  title: 'Shopee',
  color: '#ee4d2d',
  letter: 'H',
  states: states('READY_TO_SHIP', 'PROCESSED', 'SHIPPED', 'COMPLETED', 'CANCELLED'),
};

export const lazada: Market = {
  id: 3,
  name: 'lazada',
  fields: FIELDS.lazada,
  shopKey: 'seller_lazada_id',
  title: 'Lazada',
  color: '#0f146d',
  letter: 'L',
  states: states('pending', 'ready_to_ship', 'shipped', 'delivered', 'canceled'),
};

export const blibli: Market = {
  id: 4,
  name: 'blibli',
  fields: FIELDS.blibli,
  shopKey: 'merchant_blibli_id',
  title: 'Blibli',
  color: '#0095da',
  letter: 'A',
  states: states('FP', 'PU', 'CX', 'D', 'X'),
};

export const bukalapak: Market = {
  id: 5,
  name: 'bukalapak',
  fields: FIELDS.bukalapak,
  shopKey: 'store_seller_id',
  title: 'Bukalapak',
  color: '#e31e52',
  letter: 'B',
  states: states('FP', 'accepted', 'delivered', 'remitted', 'rejected'),
};

export const shopsOf = (call: Call, { name }: Market) =>
  grouped(call, 'marketshop', 'market').get(name) ?? [];

const showLine = (call: Call, market: Market, { item, qty }: Row, is_edited: 0 | 1): Row => {
  const { id, name, sku, price, category, stock, photo, type, product_id } = byId(call, 'marketitem', item)!;
  return {
    id,
    product_id: id,
    [`product_id_${market.name}`]: id,
    name,
    sku,
    price,
    category,
    stock,
    type,
    image: photo,
    pictures: photo,
    qty,
    quantity: qty,
    status_pair: product_id ? 1 : 2,
    is_edited,
  };
};

export const SHIPPING_FEE = 12_000;

/** Simulates a courier booking: searching, found and picked up, all within 30 seconds. */
function booking(call: Call, row: Row): Row {
  const steps = ['Pencarian Driver', 'Driver Ditemukan', 'Paket Dijemput Driver'];
  if (!row.booked) return { awb: row.awb, instant_pickup: 0, history: [], delivery_booking: {} };
  const passed = Math.min(steps.length, 1 + Math.floor((call.db.clock().getTime() - row.booked) / 12_000));
  const driver = {
    name: 'Asep Sunandar',
    phone: '081298765432',
    photo: `${OWN_ORIGIN}/pictures/person/Asep.svg`,
    live_tracking: passed > 2 ? `${OWN_ORIGIN}/static/courier-tracking?driver=Asep+Sunandar` : undefined,
  };
  return {
    awb: row.awb,
    instant_pickup: 1,
    history: steps
      .slice(0, passed)
      .reverse()
      .map((status) => ({ status })),
    delivery_booking: passed > 1 ? { driver } : {},
  };
}

/** An order with the fields of every marketplace; responses return only a subset. */
export function fullOrder(call: Call, market: Market, row: Row): Row {
  const { name } = market;
  const shop = byId(call, 'marketshop', row.shop)!;
  const sale = row.order_id_zemtak && call.db.find('order', row.order_id_zemtak, call.store);
  const [code, ...words] = market.states[row.state]!;
  const products = row.lines.map((line: Row, index: number) =>
    showLine(call, market, line, row.edited && index === 0 ? 1 : 0),
  );
  const deadline = new Date(row.buy_date.replace(' ', 'T')).getTime() + 2 * 86_400_000;
  const {
    lines: _lines,
    booked: _booked,
    market: _market,
    shop: _shop,
    state: _state,
    edited: _edited,
    number,
    ...fields
  } = row;
  return {
    ...fields,
    // Tokopedia and Shopee send the state's text here, the others its code.
    status: market === tokopedia || market === shopee ? call.say(...words) : code,
    status_desc: call.say(...words),
    [`status_code_${name}`]: code,
    [`order_id_${name}`]: number,
    [`order_no_${name}`]: number,
    seller_bukalapak_id: shop.shop_key,
    seller_lazada_id: shop.id,
    [`merchant_${name}_id`]: shop.id,
    store_seller_id: shop.shop_key,
    shop_id: shop.shop_key,
    shop_name: shop.shop_name,
    [`${name}_shop_name`]: shop.shop_name,
    logo: products[0]?.image,
    image: products[0]?.image,
    buy_date_formatted: row.buy_date.slice(0, 10),
    estimated_time:
      row.state === NEW && deadline > call.db.clock().getTime() ? new Date(deadline).toISOString() : '',
    package_id: number % 100_000,
    product_type: 'Regular',
    delivery_type: row.shipping_agency,
    shipping_image: `${OWN_ORIGIN}/pictures/logo/kurir.svg?name=${encodeURIComponent(row.shipping_agency)}`,
    address_pickup_shop: [call.settings.address, call.settings.city_name].filter(Boolean).join(', '),
    receiver_name: row.buyer_name,
    payment_method: 'Transfer virtual account',
    shipping_fee: SHIPPING_FEE,
    grand_total: SHIPPING_FEE + sum(products, (line: Row) => line.qty * line.price),
    status_save: sale ? 1 : 0,
    status_update_order_detail: 0,
    order_id_zemtak: sale?.id ?? null,
    invoice_zemtak: sale?.order_no ?? '',
    status_code_zemtak: sale?.status ?? '',
    products,
    ...booking(call, row),
  };
}

export function showOrder(call: Call, market: Market, row: Row, isDetail = false): Row {
  const { products, ...order } = fullOrder(call, market, row);
  const { fields } = market;
  return {
    ...pickFields(order, fields.order),
    ...(isDetail && pickFields(order, fields.detail)),
    products: products.map((line: Row) => pickFields(line, fields.line)),
  };
}

/** A request can identify an order by record id, by marketplace order number, or by sales order. */
export function orderOf(
  call: Call,
  { name }: Market,
  sent: Row = { ...call.query, ...call.body, ...(call.id && { id: call.id }) },
): Row {
  const wanted = String(
    sent.id ?? sent[`order_no_${name}`] ?? sent[`order_id_${name}`] ?? sent.order_id ?? sent.order_id_zemtak,
  );
  const row = call
    .rows('marketorder')
    .find(
      (entry) =>
        entry.market === name &&
        [entry.id, entry.number, entry.order_id_zemtak].some((value) => String(value) === wanted),
    );
  if (!row) throw new Refusal(404, call.say('Pesanan tidak ditemukan', 'Order not found'));
  return row;
}
