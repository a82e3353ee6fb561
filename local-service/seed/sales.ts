import type { DomainSeed, Seeding } from '../engine/database';
import { addDays, toDate, toTime } from '../engine/dates';
import { groupBy, sum } from '../engine/lists';
import type { Row } from '../engine/types';
import { cents, inCurrency } from './amounts';
import { streetAddress } from './people';
import { placeIn } from './regions';
import { MAIN_STORE } from './stores';

const DAYS = 92;
const COURIERS = ['JNE REG', 'J&T EZ', 'SiCepat BEST', 'Kurir Toko'];

/** Orders per day: more on weekends, growing slightly each month. */
const ordersOn = (day: Date, back: number, { store, random }: Seeding) => {
  const busy = store.id === MAIN_STORE ? 17 : 3;
  const weekend = day.getDay() === 0 || day.getDay() === 6 ? 1.4 : 1;
  return Math.round(busy * weekend * (1.15 - back / 400) * (0.8 + random.next() * 0.4));
};

/** Older orders are completed or cancelled; recent ones cover every status. */
function stateOf(back: number, { random }: Seeding): string {
  if (random.chance(0.04)) return 'X';
  if (back > 6 || random.chance(0.75)) return 'Z';
  return random.pick(back < 2 ? ['P', 'P', 'A', 'S'] : ['P', 'A', 'S', 'T']);
}

function linesOf(orderId: number, products: Row[], variants: Map<number, Row[]>, { random }: Seeding): Row[] {
  return Array.from({ length: random.between(1, 4) }, (_, index) => {
    // Skewed, so that a few products make most of the sales.
    const product = products[Math.floor(random.next() ** 2.5 * products.length)]!;
    const options = variants.get(product.id);
    const variant = options && random.pick(options);
    const count = random.chance(0.7) ? 1 : random.between(2, 4);
    const qty = product.uom === 'KG' ? count * 0.75 : count;
    const price = (variant ?? product).sell_price_pos;
    const discount_percentage = (orderId + index) % 11 === 0 ? 10 : 0;
    const discount = cents((qty * price * discount_percentage) / 100);
    return {
      id: orderId * 10 + index,
      sales_order_id: orderId,
      product_id: product.id,
      product_variant_id: variant?.id ?? 0,
      qty,
      price,
      cost: (variant ?? product).buy_price,
      discount,
      discount_percentage,
      amount: cents(qty * price - discount),
      note: (orderId + index) % 7 === 0 ? 'Dibungkus terpisah' : '',
    };
  });
}

function orderRow(seeding: Seeding, id: number, day: Date, back: number, orderitems: Row[]): Row {
  const { random, rows, store, now } = seeding;
  const time = new Date(day);
  // Today's orders must not be in the future.
  const minutes = back
    ? random.between(7 * 60, 21 * 60)
    : random.between(0, now.getHours() * 60 + now.getMinutes());
  time.setHours(0, minutes, random.between(0, back ? 59 : 0));
  const status = stateOf(back, seeding);
  const customer = random.chance(0.55) ? random.pick(rows('customer')) : undefined;
  const shipped = customer && random.chance(0.25);
  const order_amount = cents(sum(orderitems, (line) => line.amount));
  const shipping_cost = shipped ? inCurrency(store, random.between(8, 30) * 1000) : 0;
  const total_amount = cents(order_amount + shipping_cost);
  const paid = status === 'Z' || (status !== 'X' && status !== 'P' && random.chance(0.8));
  const mode = rows('ordermode')[random.pick([0, 0, 0, 1, 2, 2, 2, 3])]!;
  return {
    id,
    order_no: `SO-${toDate(day).slice(2).replaceAll('-', '')}-${String(id % 100_000).padStart(5, '0')}`,
    order_date: toTime(time),
    currency_id: store.currency_id,
    customer_id: customer?.id ?? null,
    customer_name: customer?.name ?? '',
    status,
    is_paid: paid ? 1 : 0,
    payment_type_id: mode.payment_type_id,
    payment_mode_id: mode.id,
    payment_due_date: '',
    notes: '',
    invoice_notes: '',
    order_source: shipped && random.chance(0.3) ? random.pick(['H', 'K', 'L']) : 'P',
    order_amount,
    discount_amount: 0,
    shipping_cost,
    total_amount,
    paid_amount: paid ? total_amount : 0,
    cashier: random.pick(['Budi Santoso', 'Rina Kurniawati', 'Dewi Lestari']),
    shipping_to: shipped ? customer.name : '',
    shipping_address: shipped ? streetAddress(random) : '',
    shipping_phone: shipped ? customer.phone : '',
    ...(shipped ? shippingPlace(store.city_name) : {}),
    shipping_courier_name: shipped ? random.pick(COURIERS) : '',
    shipping_date: status === 'T' ? toDate(day) : '',
    shipping_track_no: status === 'T' ? `JP${id}88${back}` : '',
    orderitems,
    attachment: [],
    payments: [],
  };
}

function shippingPlace(city: string): Row {
  const { country_id, state_id, city_id, subdistrict_id, postal_code } = placeIn(city);
  return {
    shipping_country_id: country_id,
    shipping_state_id: state_id,
    shipping_city_id: city_id,
    shipping_subdistrict_id: subdistrict_id,
    shipping_postal_code: postal_code,
  };
}

function orders(seeding: Seeding): Row[] {
  const { rows, now, store } = seeding;
  const products = rows('product');
  const variants = groupBy(rows('productvariants'), (variant): number => variant.product_id);
  const made: Row[] = [];
  const base = (store.id - MAIN_STORE) * 100_000;
  for (let back = DAYS; back >= 0; back--) {
    const day = addDays(now, -back);
    for (let count = ordersOn(day, back, seeding); count > 0; count--) {
      const id = base + made.length + 1;
      made.push(orderRow(seeding, id, day, back, linesOf(id, products, variants, seeding)));
    }
  }
  return made;
}

export const sales: DomainSeed = {
  shared: {
    ordermode: () => [
      { name: 'Tunai', payment_type: 'Tunai', payment_type_id: 'CS' },
      {
        name: 'Transfer Bank',
        payment_type: 'Transfer Bank',
        payment_type_id: 'BT',
        bt_bank_name: 'Bank Mandiri',
        bt_account_no: '1240012345678',
      },
      { name: 'QRIS', payment_type: 'QRIS', payment_type_id: 'QR' },
      { name: 'Kartu Debit', payment_type: 'Kartu', payment_type_id: 'CD' },
      { name: 'Kredit', payment_type: 'Kredit', payment_type_id: 'CT' },
    ],
    salesreturnreason: () =>
      ['Barang rusak', 'Salah kirim', 'Tidak sesuai pesanan', 'Kedaluwarsa', 'Lainnya'].map((name) => ({
        name,
      })),
  },
  store: {
    order: orders,
    salesreturn: ({ rows, random, store }) =>
      rows('order')
        .filter((order) => order.status === 'Z' && order.customer_id)
        .slice(-60)
        .filter((_, index) => index % 6 === 0)
        .map((order, index) => {
          const line = order.orderitems[0];
          const status = index < 2 ? 'P' : random.pick(['D', 'D', 'X']);
          return {
            return_no: `SR-${1001 + index}`,
            return_date: order.order_date,
            status,
            customer_id: order.customer_id,
            order_id: order.id,
            order_no: order.order_no,
            notes: '',
            currency_id: store.currency_id,
            additional_amount: 0,
            additional_description: '',
            returnitems: [
              {
                id: 1 + index * 10,
                sales_order_item_id: line.id,
                product_id: line.product_id,
                product_variant_id: line.product_variant_id,
                qty: 1,
                price: line.price,
                sales_order_item_qty: line.qty,
                reason_id: 1,
                restore_to_stock: 1,
              },
            ],
          };
        }),
  },
};
