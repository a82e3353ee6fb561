import { ok } from '../engine/answers';
import { special, table, view, type TableRules } from '../engine/declare';
import { showNumber } from '../engine/display';
import { flag, idList } from '../engine/lists';
import { byId, need } from '../engine/relations';
import { showRow } from '../engine/tables';
import { Refusal, type Call, type Row } from '../engine/types';
import { attach, detach, editLine, findLine, lineNames, linesTotal, newLines, nextLineId } from './paperwork';
import { moveStock } from './stock';

const STATUSES: TableRules['statuses'] & object = {
  P: ['Menunggu', 'Pending'],
  A: ['Dikonfirmasi', 'Confirmed'],
  S: ['Pengiriman', 'Shipping'],
  T: ['Terkirim', 'Shipped'],
  Z: ['Selesai', 'Completed'],
  X: ['Dibatalkan', 'Cancelled'],
};
const OPEN = ['P', 'A', 'S', 'T'];

const customerText = (call: Call, row: Row) =>
  row.customer_name ||
  byId(call, 'customer', row.customer_id)?.name ||
  call.say('Pelanggan umum', 'Walk-in customer');

/** Lists go without the lines, which only the detail needs. */
const order: TableRules = {
  search: ['order_no', 'customer_text', 'notes'],
  date: 'order_date',
  sort: '-order_date',
  statuses: STATUSES,
  ignore: ['show_count_orderitems', 'currentPage'],
  show: (row, call) => ({
    customer_text: customerText(call, row),
    orderitems: undefined,
    count_orderitems: row.orderitems.length,
    credit_outstanding_amount: Math.max(0, row.total_amount - row.paid_amount),
  }),
  detail: (row, call) => ({
    orderitems: need(call, 'order', row.id).orderitems.map((line: Row) => ({
      prodaddons: [],
      products: [],
      original_order_item: [],
      ...line,
      ...lineNames(call, line),
    })),
    serve_bys: call.rows('staff').map(({ id, name }) => ({ id, name })),
  }),
};

const within = (...letters: string[]): TableRules => ({
  ...order,
  where: (row) => letters.includes(row.status),
});

/** The sums follow the lines, the discount and the shipping. */
export function recompute(row: Row) {
  row.order_amount = linesTotal(row.orderitems);
  for (const line of row.orderitems) line.amount = line.qty * line.price - (Number(line.discount) || 0);
  row.total_amount = Math.max(0, row.order_amount - row.discount_amount) + row.shipping_cost;
  row.is_paid = row.paid_amount >= row.total_amount && row.total_amount > 0 ? 1 : 0;
}

export function setStatus(call: Call, row: Row, status: string) {
  if (!(status in STATUSES)) throw new Refusal(422, call.say('Status tidak dikenal', 'Unknown status'));
  if (!OPEN.includes(row.status))
    throw new Refusal(422, call.say('Pesanan sudah ditutup', 'The order is closed'));
  if (status === 'Z')
    for (const line of row.orderitems)
      moveStock(call, line, -line.qty, row.order_source === 'P' ? 'POS_SALE' : 'ONLINE_SALE', {
        ref_no: row.order_no,
        id_data: row.id,
        status,
      });
  row.status = status;
}

/** One change to an order; the new sums go with the answer. */
const change =
  (edit: (row: Row, call: Call) => void, key = 'order_id') =>
  (call: Call) => {
    const row = need(call, 'order', call.body[key] ?? call.query[key]);
    edit(row, call);
    recompute(row);
    return ok(showRow(row, order, call));
  };

const take = (body: Row, names: string) =>
  Object.fromEntries(
    names
      .split(' ')
      .filter((name) => name in body)
      .map((name) => [name, body[name]]),
  );
const SHIPPING =
  'drop_ship_contact_phone drop_ship_sender_name drop_ship_store_name shipping_to shipping_phone shipping_address shipping_country_id shipping_state_id shipping_city_id shipping_subdistrict_id shipping_postal_code';

function newCustomer(call: Call): Row | undefined {
  const { customer_id, customer_name, customer_code, customer_email, customer_phone, customer_type_id } =
    call.body;
  if (customer_id) return need(call, 'customer', customer_id);
  if (!customer_name) return undefined;
  return call.db.insert(
    'customer',
    {
      name: customer_name,
      code: customer_code ?? '',
      email: customer_email ?? '',
      phone: customer_phone ?? '',
      customer_type_id,
      balance_points: 0,
      deposit_balance: 0,
      is_frozen: 0,
      photo_md: '',
    },
    call.store,
  );
}

/** An order as it starts, with what is known of it. */
export function newOrder(call: Call, fields: Row): Row {
  const count = call.rows('order').length + 1;
  const mode = call.rows('ordermode')[0];
  return call.db.insert(
    'order',
    {
      order_no: `SO-${call.db.today().slice(2).replaceAll('-', '')}-${String(count).padStart(5, '0')}`,
      currency_id: 'IDR',
      customer_id: null,
      customer_name: '',
      notes: '',
      invoice_notes: '',
      status: 'P',
      is_paid: 0,
      payment_type_id: mode?.payment_type_id,
      payment_mode_id: mode?.id,
      payment_due_date: '',
      order_source: 'P',
      order_amount: 0,
      discount_amount: 0,
      shipping_cost: 0,
      total_amount: 0,
      paid_amount: 0,
      orderitems: [],
      attachment: [],
      payments: [],
      ...fields,
    },
    call.store,
  );
}

const createOrder = (call: Call) => {
  const customer = newCustomer(call);
  const { order_date, currency_id = 'IDR', notes = '' } = call.body;
  const time = `${String(order_date ?? call.db.today()).slice(0, 10)} ${call.db.now().slice(11)}`;
  return ok(
    showRow(
      newOrder(call, {
        order_date: time,
        currency_id,
        notes,
        customer_id: customer?.id ?? null,
        customer_name: customer?.name ?? '',
      }),
      order,
      call,
    ),
  );
};

/** A payment in full also closes an order that has nothing to ship. */
const pay = change((row, call) => {
  const amount = Number(call.body.payment_amount);
  if (!(amount > 0))
    throw new Refusal(422, call.say('Jumlah pembayaran harus diisi', 'The amount is missing'));
  row.payments.push({ id: nextLineId(call), ...call.body, created_time: call.db.now() });
  row.paid_amount += amount;
  row.payment_mode_id = Number(call.body.payment_mode_id) || row.payment_mode_id;
  if (row.paid_amount >= row.total_amount && !row.shipping_address && OPEN.includes(row.status))
    setStatus(call, row, 'Z');
});

const addItems = change((row, call) => {
  const { item_products, item_qty } = call.body;
  const lines = newLines(call, item_products, item_qty, (own) => ({
    sales_order_id: row.id,
    price: own.sell_price_pos,
    cost: own.buy_price,
    discount: 0,
    discount_percentage: 0,
    note: '',
  }));
  row.orderitems.push(...lines);
});

const addPacket = change((row, call) => {
  const combo = need(call, 'productcombo', call.body.item_combo_id);
  const chosen = Object.entries(call.body)
    .filter(([name]) => /^item_combo_\d+_\d+$/.test(name))
    .map(([, ref]) => newLines(call, ref, 1)[0]!);
  const products = chosen.map((line) => ({ qty: line.qty, ...lineNames(call, line) }));
  row.orderitems.push({
    id: nextLineId(call),
    sales_order_id: row.id,
    product_id: null,
    product_variant_id: 0,
    product_combo_id: combo.id,
    qty: Number(call.body.item_combo_qty) || 1,
    price: combo.sell_price_pos,
    discount: 0,
    discount_percentage: 0,
    note: '',
    products,
  });
});

const rates = (automatic: boolean) => () => {
  const names = automatic ? ['JNE', 'J&T Express', 'SiCepat'] : ['Kurir Toko'];
  const list = names.flatMap((courier_name, index) =>
    ['REG', 'YES'].map((type_name, fast) => {
      const total_tariff = 9000 + index * 2000 + fast * 9000;
      return {
        id: index * 2 + fast + 1,
        courier_name,
        type_name,
        shipping_service_type: type_name,
        etd_days: fast ? '1' : '2-3',
        total_weight: '1 kg',
        total_tariff,
        ftotal_tariff: showNumber(total_tariff),
      };
    }),
  );
  return ok(list, { meta: { current_page: 1, last_page: 1, total: list.length } });
};

const message = (call: Call) => {
  const row = need(call, 'order', call.body.order_id);
  const phone = byId(call, 'customer', row.customer_id)?.phone ?? '';
  const text = call.say(
    `Pesanan ${row.order_no}, total Rp ${showNumber(row.total_amount)}`,
    `Order ${row.order_no}, total Rp ${showNumber(row.total_amount)}`,
  );
  return ok({ link: `https://wa.me/${phone.replace(/\D/g, '')}?text=${encodeURIComponent(text)}` });
};

export const sales = [
  view('/openorder', 'order', within(...OPEN)),
  view('/closeorder', 'order', within('Z')),
  view('/cancelledorder', 'order', within('X')),
  view('/customerorder', 'order', { ...order, under: 'customer_id' }),
  view('/customerorderitems', 'order', {
    ...order,
    under: 'customer_id',
    search: ['order_no', 'product_name'],
    expand: (row, call) =>
      row.orderitems.map((line: Row) => ({
        order_no: row.order_no,
        order_date: row.order_date,
        status: row.status,
        ...line,
        ...lineNames(call, line),
        id: row.id,
      })),
  }),
  special('POST /openorder', createOrder),
  special(
    'POST /openorder/updatestatus',
    change((row, call) => setStatus(call, row, call.body.status)),
  ),
  special(
    'POST /openorder/updatepaymentstatus',
    change((row, { query, body }) => {
      row.paid_amount = flag(query.status ?? body.status) ? row.total_amount : 0;
    }),
  ),
  special(
    'POST /openorder/updateAttr',
    change((row, { body }) => {
      row[body.name] =
        body.name === 'order_date'
          ? `${String(body.value).slice(0, 10)} ${row.order_date.slice(11)}`
          : body.value;
    }),
  ),
  special(
    'POST /openorder/updatecustomer',
    change((row, call) => {
      const customer = newCustomer(call);
      Object.assign(row, { customer_id: customer?.id ?? null, customer_name: customer?.name ?? '' });
    }),
  ),
  special('POST /openorder/additem', addItems),
  special('POST /openorder/additemcombo', addPacket),
  special(
    'POST /openorder/updateitemqty',
    change((row, call) => editLine(call, row.orderitems, call.body.id, { qty: call.body.qty })),
  ),
  special(
    'POST /openorder/updatedetail',
    change((row, call) => {
      const { discount, price, qty, note } = call.body;
      const gross = Number(price) * Number(qty) || 1;
      editLine(call, row.orderitems, call.body.id, {
        discount: Number(discount) || 0,
        discount_percentage: ((Number(discount) || 0) / gross) * 100,
        price: Number(price),
        qty,
        note,
      });
    }),
  ),
  special(
    'POST /openorder/updateDiscountAmount',
    change((row, { body }) => {
      row.discount_amount = Math.min(Number(body.value) || 0, row.order_amount);
    }, 'pk'),
  ),
  special(
    'POST /openorder/updateDiscountCode',
    change((row, call) => {
      const voucher = call
        .rows('discountvoucher')
        .find((entry) => String(entry.code).toLowerCase() === String(call.body.value).toLowerCase());
      if (!voucher)
        throw new Refusal(422, call.say('Kode diskon tidak berlaku', 'This discount code is not valid'));
      row.discount_amount = voucher.discount_amount || (row.order_amount * voucher.discount_rate) / 100;
    }, 'pk'),
  ),
  special(
    'POST /openorder/updateshippingaddress',
    change((row, { body }) => void Object.assign(row, take(body, SHIPPING))),
  ),
  special(
    'POST /openorder/updateShippingStatus',
    change((row, { body }) => void Object.assign(row, take(body, 'shipping_date shipping_track_no'))),
  ),
  special(
    'POST /openorder/updateshippingcost',
    change((row, { body }) => {
      Object.assign(row, take(body, 'shipping_service_type shipping_courier_id'), {
        shipping_cost: Number(body.shipping_cost) || 0,
      });
    }),
  ),
  special('GET /openorder/shippingtariffs', rates(true)),
  special('GET /openorder/shippingtariffsmanual', rates(false)),
  special('GET /openorder/editpayment/{id}', (call) =>
    ok({
      order_id: need(call, 'order', call.id).id,
      payment_currencies: [{ id: 'IDR', name: 'Rupiah Indonesia' }],
      payment_modes: call.rows('ordermode'),
    }),
  ),
  special('POST /openorder/updatepayment', pay),
  special('POST /openorder/sendsmsorder', message),
  special('POST /openorder/sendwaorder', message),
  special('POST /allorder/sendemail', message),
  special('POST /account/sales/attachment', (call) =>
    ok(attach(call, need(call, 'order', call.body.order_id ?? call.body.sales_order_id))),
  ),
  special('DELETE /account/sales/attachment/{id}', (call) => {
    detach(call, call.rows('order'));
    return ok({});
  }),
];

const returns: TableRules = {
  search: ['return_no', 'customer_text', 'order_no'],
  sort: '-return_no',
  statuses: { P: ['Menunggu', 'Pending'], D: ['Selesai', 'Done'], X: ['Dibatalkan', 'Cancelled'] },
  ignore: ['currentPage'],
  show: (row, call) => {
    const subtotal_amount = linesTotal(row.returnitems);
    return {
      customer_text: customerText(call, row),
      subtotal_amount,
      total_amount: subtotal_amount + (Number(row.additional_amount) || 0),
    };
  },
  detail: (row, call) => ({
    returnitems: row.returnitems.map((line: Row) => ({
      ...line,
      ...lineNames(call, line),
      sales_return_id: row.id,
      amount: line.qty * line.price,
      products: [],
      reason_name: call.db.find('salesreturnreason', line.reason_id)?.name ?? '',
    })),
  }),
  read: (body, call, before) =>
    before
      ? body
      : {
          status: 'P',
          return_no: `SR-${1001 + call.rows('salesreturn').length}`,
          additional_amount: 0,
          additional_description: '',
          ...body,
          returnitems: [],
          return_date: `${String(body.return_date ?? call.db.today()).slice(0, 10)} ${call.db.now().slice(11)}`,
        },
};

const changeReturn =
  (edit: (row: Row, call: Call) => void, key = 'return_id') =>
  (call: Call) => {
    const row = need(call, 'salesreturn', call.body[key] ?? call.body.id ?? call.body.pk);
    edit(row, call);
    return ok(showRow(row, returns, call));
  };

const addReturned = changeReturn((row, call) => {
  const source = need(call, 'order', row.order_id);
  const amounts = String(call.body.qty).split(',');
  idList(call.body.item_id).forEach((id, index) => {
    const line = findLine(call, source.orderitems, id);
    const qty = Number(amounts[index]) || 1;
    if (qty > line.qty)
      throw new Refusal(422, call.say('Jumlah retur melebihi pesanan', 'More than was ordered'));
    row.returnitems.push({
      id: nextLineId(call),
      sales_order_item_id: line.id,
      product_id: line.product_id,
      product_variant_id: line.product_variant_id,
      product_combo_id: line.product_combo_id,
      qty,
      price: line.price,
      sales_order_item_qty: line.qty,
      reason_id: call.body.reason_id,
      restore_to_stock: flag(call.body.restore_to_stock),
    });
  });
}, 'id');

export const salesReturns = [
  table('/salesreturn', returns),
  view('/customerreturn', 'salesreturn', { ...returns, under: 'customer_id' }),
  table('/salesreturnreason', { perPage: 100 }),
  view('/salesreturn/refundableorders', 'order', {
    ...within('Z'),
    ignore: ['is_simple_paginate'],
    where: (row, { query }) =>
      row.status === 'Z' &&
      !!row.customer_id &&
      (!query.customer_id || String(row.customer_id) === query.customer_id),
  }),
  special('GET /salesreturn/returnableItems', (call) => {
    const row = need(call, 'salesreturn', call.query.id);
    const taken = row.returnitems.map((line: Row) => line.sales_order_item_id);
    const lines = (byId(call, 'order', row.order_id)?.orderitems ?? []).filter(
      (line: Row) => !taken.includes(line.id),
    );
    return ok(
      lines.map((line: Row) => {
        const names = lineNames(call, line);
        const unit = { id: line.product_id, uom_name: names.uom_name };
        return {
          ...names,
          sales_return_id: row.id,
          sales_order_item_id: line.id,
          qty: line.qty,
          sales_order_item_qty: line.qty,
          price: line.price,
          product_uom: { ...unit, default_uom: unit, uoms: [unit] },
        };
      }),
    );
  }),
  special('POST /salesreturn/additem', addReturned),
  special(
    'POST /salesreturn/updateitem',
    changeReturn((row, call) => editLine(call, row.returnitems, call.body.id, take(call.body, 'qty price'))),
  ),
  special(
    'POST /salesreturn/updatestatus',
    changeReturn((row, call) => {
      if (row.status !== 'P') throw new Refusal(422, call.say('Retur sudah ditutup', 'The return is closed'));
      row.status = call.body.status;
      if (row.status !== 'X')
        for (const line of row.returnitems)
          if (line.restore_to_stock)
            moveStock(call, line, line.qty, 'SALE_RETURN', {
              ref_no: row.return_no,
              id_data: row.id,
              status: row.status,
            });
    }),
  ),
  special(
    'POST /salesreturn/updatecustomerorder',
    changeReturn((row, { body }) => void Object.assign(row, take(body, 'customer_id order_id order_no'))),
  ),
  special(
    'POST /salesreturn/updateadditional',
    changeReturn((row, { body }) => {
      Object.assign(row, {
        additional_amount: Number(body.additional_amount) || 0,
        additional_description: body.additional_description ?? '',
      });
    }),
  ),
  special(
    'POST /salesreturn/updateattr',
    changeReturn((row, { body }) => {
      row[body.name] = body.value;
    }),
  ),
];
