/*
 * Builds a store's initial products from the families of its business type, and then their
 * variants. The families expand into a list with a fixed order, a product's place in that list
 * becomes part of its id, and the variants use the id to find the family again. Groups, brands and
 * collections must exist before the products, and products before the variants, which also write
 * their total stock back to the product.
 */
import type { Seeding } from '../engine/database';
import { addDays, toDate } from '../engine/dates';
import type { Row } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { inCurrency } from './amounts';
import { familiesOf, type Family } from './assortment';
import { MAIN_STORE } from './stores';

export const families = (store: Row) => familiesOf(store.business_type_id);

/** To 500 rupiah, or to 5 cents. */
export const round = (value: number) =>
  value < 500 ? Math.round(value * 20) / 20 : Math.round(value / 500) * 500;

/**
 * Builds one product from its family and its place in the assortment. The random draws happen in a
 * fixed sequence, so adding or moving one changes the values that follow, in this product and in
 * later ones.
 */
function productRow(
  { random, now, store, rows }: Seeding,
  family: Family,
  name: string,
  number: number,
): Row {
  // Adding 360 before the remainder keeps the hue from going negative: a family hue of 5 shifted
  // by -14 gives 351.
  const hue = (family.hue + random.between(-14, 14) + 360) % 360;
  const photo = `${OWN_ORIGIN}/pictures/goods/${family.kind}-${hue}.svg`;
  // Rounding comes after inCurrency because the step depends on the size of the amount: 12,740
  // becomes 12,500, while 3.47 becomes 3.45.
  const price = round(inCurrency(store, random.between(...family.price)));
  // Groups are matched by the last part of the family's path, so "A > B" looks for "B". If no
  // group has that name, reading its name below throws.
  const group = rows('productgroup').find((row) => row.name === family.group.split(' > ').pop())!;
  const brand = random.pick(rows('brand'));
  const collections = random.chance(0.15)
    ? [random.pick(rows('collection').filter((row) => row.parent_id || row.name === 'Terbaru'))]
    : [];
  // Fresh goods aren't tracked. They get no barcode, weight, shipping or stock count, and can
  // instead be marked as sold out by is_out_stock.
  const track = family.fresh ? 0 : 1;
  const special = () => (random.chance(0.05) ? 1 : 0);
  // About 4 in 100 tracked products have no stock, and some of the others get 1 to 4, which is
  // below their alert level of 5. Goods sold by the kilogram lose a quarter so that fractions
  // occur: 12 becomes 11.75.
  const stock = () => {
    if (!track || random.chance(0.04)) return 0;
    const count = random.chance(0.06) ? random.between(1, 4) : random.between(12, 180);
    return family.unit === 'KG' ? count - 0.25 : count;
  };
  // Each store has its own block of 100,000 ids, so product 7 of the store numbered one above
  // MAIN_STORE is 100,007. variantRows gets the place back with a remainder, so a number has to
  // stay below 100,000.
  return {
    id: (store.id - MAIN_STORE) * 100_000 + number,
    name,
    alt_name: '',
    sku: `${family.kind.slice(0, 3).toUpperCase()}-${String(number).padStart(4, '0')}`,
    barcode: track ? `899${String(store.id).padStart(4, '0')}${String(number).padStart(6, '0')}` : '',
    klasifikasi: group.name,
    klasifikasi_id: group.id,
    product_group_id: group.id,
    product_group_name: group.name,
    brand_id: brand.id,
    brand_name: brand.name,
    collections: collections.map(({ id, name: title }) => ({ id, name: title })),
    condition_id: 'N',
    condition_name: 'Baru',
    // A unit's code, or its name as a user has typed it.
    uom: family.unit ?? (family.fresh ? 'Porsi' : 'PCS'),
    description: `${name} dari ${store.name}.`,
    notes: '',
    buy_price: round(price * 0.55),
    market_price: round(price * 1.1),
    sell_price: price,
    sell_price_pos: price,
    comission: 0,
    is_comission_percentage: 0,
    pos_sell_price_dynamic: 0,
    min_order: 0,
    max_order: 0,
    loyalty_points: 0,
    weight: track ? random.between(1, 20) / 10 : 0,
    require_shipping: track,
    track_inventory: track,
    stock_qty: stock(),
    hold_qty: 0,
    low_stock_alert: track ? 5 : 0,
    qty_fast_moving: track ? 20 : 0,
    is_out_stock: !track && random.chance(0.03) ? 1 : 0,
    order_with_serial: family.kind === 'tool' && price > 500000 ? 1 : 0,
    // Perishables are tracked by expiry date and rack ("1"), jars by rack only ("2").
    expired_fifo: ({ pill: '1', bottle: '1', jar: '2' } as Record<string, string>)[family.kind] ?? '0',
    non_taxable: 0,
    published: 1,
    published_kiosk: 1,
    published_date: toDate(addDays(now, -random.between(5, 400))),
    pos_hidden: 0,
    meta_keywords: family.group.toLowerCase().replace(' > ', ','),
    meta_description: '',
    predefined_order_notes: family.fresh ? 'Tanpa gula,Bawa pulang' : '',
    is_featured: special(),
    is_sale: special(),
    is_preorder: special(),
    is_new_release: special(),
    is_popular: special(),
    is_raw_material: family.group === 'Bahan Baku' ? 1 : 0,
    has_variant: family.options ? 1 : 0,
    variant_label: family.options
      ? family.options
          .split(' | ')
          .map((part) => part.split(': ')[0])
          .join(',')
      : '',
    dynamic_uom_prices: 0,
    product_franchisor: store.is_franchisor ? levels(price) : null,
    is_product_from_franchisor: store.franchisor_reference_id && number % 3 ? 1 : 0,
    photo_md: photo,
    photo_xs: photo,
  };
}

/** The prices that a franchisor's outlets pay, by level. */
export const levels = (price: number): Row => ({
  must_buy: price % 1000 ? 0 : 1,
  sell_to_branch: round(price * 0.6),
  ...Object.fromEntries(
    [1, 2, 3, 4, 5].map((level) => [`sell_price_level_${level}`, round(price * (0.62 + level * 0.04))]),
  ),
});

/** A store's initial products, in id order. */
const assortment = (store: Row) =>
  families(store).flatMap((family) =>
    family.names
      .split(', ')
      .flatMap((name) =>
        (family.sorts?.split(', ') ?? ['']).map((sort) => ({ family, name: `${name} ${sort}`.trim() })),
      ),
  );

export const productRows = (seeding: Seeding): Row[] =>
  assortment(seeding.store).map(({ family, name }, place) => productRow(seeding, family, name, place + 1));

/**
 * Starts from one empty row and extends every row with every option of the next list. [S, M] and
 * [Hot, Ice] give S Hot, S Ice, M Hot, M Ice, with the last list changing fastest.
 */
const combine = (lists: string[][]): string[][] =>
  lists.reduce<string[][]>(
    (rows, list) => rows.flatMap((row) => list.map((option) => [...row, option])),
    [[]],
  );

/**
 * Returns the variants of all products in one list, and changes the product rows themselves on the
 * way.
 */
export function variantRows({ store, random, rows }: Seeding): Row[] {
  // Products may have been added or edited by now, so match them by id.
  const first = assortment(store);
  return rows('product').flatMap((product) => {
    // Id 100,007 leaves 7, which is index 6 in the assortment. A product beyond the initial list
    // finds no family and gets no variants.
    const options = first[(product.id % 100_000) - 1]?.family.options;
    if (!options) return [];
    // "Size: S, M | Milk: Oat" becomes [S, M] and [Oat]. Every part needs its ": ", or the second
    // split fails.
    const lists = options.split(' | ').map((part) => part.split(': ')[1]!.split(', '));
    // With a single option list, each variant costs 4000 more than the one before it. With several
    // lists the factor is 0, and all variants keep the product's price.
    const made = combine(lists).map((parts, index) =>
      variantOf(product, {
        name: parts.join(','),
        view_order: index + 1,
        is_default: index ? 0 : 1,
        stock_qty: product.track_inventory ? random.between(0, 24) : 0,
        sell_price_pos: product.sell_price_pos + index * 1000 * (lists.length > 1 ? 0 : 4),
      }),
    );
    // Replaces the stock drawn in productRow, so that the product shows the sum of its variants.
    // For untracked products that sum is 0.
    product.stock_qty = made.reduce((sum, variant) => sum + variant.stock_qty, 0);
    return made;
  });
}

/** A variant, with defaults inherited from its product. */
export const variantOf = (product: Row, own: Row): Row => ({
  product_id: product.id,
  alt_name: '',
  sku: `${product.sku}-${own.view_order ?? 1}`,
  barcode: '',
  variant_barcode: '',
  buy_price: product.buy_price,
  market_price: product.market_price,
  sell_price: own.sell_price_pos ?? product.sell_price,
  sell_price_pos: product.sell_price_pos,
  stock_qty: 0,
  hold_qty: 0,
  low_stock_alert: product.low_stock_alert,
  qty_fast_moving: 0,
  is_out_stock: 0,
  photo_md: product.photo_md,
  photo_xs: product.photo_xs,
  product_franchisor: product.product_franchisor,
  ...own,
});
