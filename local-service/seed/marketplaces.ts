/*
 * Seeds marketplace shops, the items they list and their orders. The three tables build on each
 * other: items are made per shop, and orders pick from the items of their own shop. Only the main
 * store has shops, so the other two tables stay empty elsewhere. The order builder is exported and
 * needs just a random source and a clock, so it can also make single orders outside the seed.
 */
import type { DomainSeed, Seeding } from '../engine/database';
import { toTime } from '../engine/dates';
import type { Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { personName, phoneNumber, streetAddress } from './people';
import { MAIN_STORE } from './stores';

/** The main store's marketplace shops; status "X" means disconnected. */
const SHOPS: [market: string, name: string, status: 'A' | 'X'][] = [
  ['tokopedia', 'Kopi Senja Official', 'A'],
  ['tokopedia', 'Senja Roastery', 'A'],
  ['tokopedia', 'Kopi Senja Lama', 'X'],
  ['shopee', 'kopisenja.id', 'A'],
  ['shopee', 'senja.roastery', 'A'],
  ['lazada', 'Kopi Senja', 'A'],
  ['blibli', 'Kopi Senja Official Store', 'A'],
  ['bukalapak', 'Kopi Senja Bandung', 'A'],
  ['bukalapak', 'Senja Roastery', 'A'],
];

const AGENCIES = ['JNE REG', 'J&T REG', 'SiCepat REG', 'Kurir Instan'];
const PER_SHOP = 24;

/** Marketplace product names differ slightly from the store's own. */
function items({ rows, random }: Seeding): Row[] {
  // Up to 14 products without variants, which is why every item can use variant id 0.
  const products = rows('product')
    .filter((row) => !row.has_variant)
    .slice(0, 14);
  // Every shop lists the same products, at 10% above the POS price: 25,000 becomes 27,500, and
  // rounding removes any fraction. About 30% of the items get no product_id, so code that reads
  // items must cope with unlinked ones.
  return rows('marketshop').flatMap((shop) =>
    products.map((product) => ({
      market: shop.market,
      shop: shop.id,
      name: `${product.name} - ${random.pick(['Murah', 'Original', 'Siap Kirim', 'Terlaris'])}`,
      sku: product.sku,
      price: Math.round(product.sell_price_pos * 1.1),
      category: product.product_group_name ?? '',
      stock: random.between(3, 60),
      photo: product.photo_md,
      type: 'P',
      product_id: random.chance(0.7) ? product.id : null,
      product_variant_id: 0,
    })),
  );
}

/** `state` is 0 new, 1 accepted, 2 shipped, 3 done or 4 rejected. */
export function marketOrder(
  { random, now }: Pick<Seeding, 'random' | 'now'>,
  shop: Row,
  products: Row[],
  minutesAgo: number,
): Row {
  const lines = Array.from({ length: random.between(1, 3) }, () => ({
    item: random.pick(products).id,
    qty: random.between(1, 3),
  }));
  // The age is in minutes and a Date counts milliseconds, hence the factor of 60,000.
  const time = new Date(now.getTime() - minutesAgo * 60_000);
  const number = random.between(100_000_000, 999_999_999);
  // After three days (4,320 minutes) an order counts as settled: it is done or rejected and has a
  // tracking number. Younger orders are new, accepted or shipped, and their awb is empty.
  const old = minutesAgo > 3 * 24 * 60;
  return {
    market: shop.market,
    shop: shop.id,
    number,
    invoice_num: `INV/${toTime(time).slice(0, 10).replaceAll('-', '')}/${number}`,
    state: old ? random.pick([3, 3, 3, 3, 4]) : random.pick([0, 0, 0, 1, 2]),
    buy_date: toTime(time),
    buyer_name: personName(random),
    buyer_phone: phoneNumber(random),
    address_full: `${streetAddress(random)}, Bandung, Jawa Barat`,
    shipping_agency: random.pick(AGENCIES),
    option_shipping: random.pick(['pick up', 'drop off', 'both']),
    is_request_cancel: random.chance(0.06) ? 1 : 0,
    lines,
    /** Changed on the marketplace after it was synced. */
    edited: number % 9 === 0 ? 1 : 0,
    awb: old ? `JP${number}` : '',
    order_id_zemtak: null,
  };
}

export const marketplaces: DomainSeed = {
  store: {
    // Disconnected shops get a row too, and with it items and orders. Keys rise by 37 per shop:
    // 70,100, then 70,137.
    marketshop: ({ store }) =>
      (store.id === MAIN_STORE ? SHOPS : []).map(([market, shop_name, status], index) => ({
        market,
        shop_name,
        status,
        shop_key: 70_100 + index * 37,
        photo: `${OWN_ORIGIN}/pictures/logo/toko.svg?name=${encodeURIComponent(shop_name)}`,
      })),
    marketitem: items,
    marketorder: (seeding) =>
      seeding.rows('marketshop').flatMap((shop) => {
        // Limits the choice to this shop's items, so that an order never refers to an item of
        // another shop.
        const products = seeding.rows('marketitem').filter((row) => row.shop === shop.id);
        // Orders run from oldest to newest, 430 minutes apart: index 0 is 9,930 minutes old and
        // index 23 is 40. The first 14 pass the three-day limit and the last 10 do not.
        return Array.from({ length: PER_SHOP }, (_, index) =>
          marketOrder(seeding, shop, products, 40 + (PER_SHOP - 1 - index) * 430),
        );
      }),
  },
};
