/*
 * Makes the starting catalogue: conditions, units and categories shared by the stores, and for
 * each store its groups, brands, products, variants and the rows that hang on them. The families
 * for the store's business type decide which groups and goods it gets. Many entries read other
 * tables through rows, so those have to be there first: products need groups, brands and
 * collections, and variants need products, whose stock they then rewrite. Prices, stock and picks
 * are drawn from the random source handed in.
 */
import type { DomainSeed, Seeding } from '../engine/database';
import { addDays, toDate } from '../engine/dates';
import type { Row } from '../engine/types';
import { OWN } from '../engine/uploads';
import { familiesOf, type Family } from './assortment';
import { MAIN_STORE } from './stores';

const BRANDS = [
  'Senja',
  'Nusantara',
  'Gunung Hijau',
  'Rumah Sangrai',
  'Pagi',
  'Tiga Saudara',
  'Lestari',
  'Kampung Kita',
  'Sinar Jaya',
  'Bumi Timur',
  'Warisan',
  'Andalan',
];
/**
 * Each pair is a name and the names below it. 'Terbaru' is also looked up by name when products
 * pick a collection, so a rename has to be made there too.
 */
const COLLECTIONS: [string, string[]][] = [
  ['Musim Hujan', ['Hangat di Rumah', 'Teman Membaca']],
  ['Hadiah', ['Untuk Ibu', 'Untuk Kantor']],
  ['Pilihan Barista', []],
  ['Terbaru', []],
];
const SPECIFICATIONS: [string, string[]][] = [
  ['Asal', ['Provinsi', 'Ketinggian']],
  ['Bahan', ['Alergen']],
  ['Ukuran', []],
  ['Masa simpan', []],
];
/**
 * The first entry must stay first: groupRows gives its name, together with id 1, to the product
 * groups.
 */
const CATEGORIES: [string, string[]][] = [
  ['Makanan & Minuman', ['Minuman', 'Makanan', 'Bahan Makanan']],
  ['Rumah Tangga', ['Dapur', 'Dekorasi']],
  ['Gaya Hidup', ['Pakaian', 'Hobi', 'Buku']],
  ['Kesehatan & Kecantikan', []],
  ['Otomotif', []],
];
/**
 * The code serves as the id of the unit. PCS, PRS and GR are also written out in the rows below,
 * and the first eight entries become the store's own units, so both codes and order matter.
 */
export const UNITS: [string, string][] = [
  ['PCS', 'Buah'],
  ['PAK', 'Pak'],
  ['BOX', 'Kotak'],
  ['BTL', 'Botol'],
  ['KG', 'Kilogram'],
  ['GR', 'Gram'],
  ['LTR', 'Liter'],
  ['LSN', 'Lusin'],
  ['KRT', 'Karton'],
  ['PRS', 'Porsi'],
];

/** Two levels of rows with a name, the second below the first by `parent_id`. */
const twoLevels = (groups: [string, string[]][]): Row[] => {
  // An id is the row's place in the list, taken just before it is pushed. From COLLECTIONS, 'Musim
  // Hujan' gets 1, its children 2 and 3 with parent 1, and 'Hadiah' 4.
  const rows: Row[] = [];
  for (const [name, children] of groups) {
    const parent = { id: rows.length + 1, name, parent_id: null };
    rows.push(parent);
    for (const child of children) rows.push({ id: rows.length + 1, name: child, parent_id: parent.id });
  }
  // The order runs through both levels, which puts children right behind their parent.
  return rows.map((row, index) => ({ ...row, view_order: index + 1 }));
};

/** The ids of a store's own range, which `Database` would give. */
const within = (store: Row, rows: Row[]): Row[] => {
  // The main store has base 0; for a store whose id is 2 higher, row 3 becomes 200003. The ranges
  // stay apart as long as a store has no more than 100000 rows in a table. Parents move by the
  // same base, and a null parent stays null.
  const base = (store.id - MAIN_STORE) * 100_000;
  return rows.map((row) => ({ ...row, id: base + row.id, parent_id: row.parent_id && base + row.parent_id }));
};

export const tree =
  (groups: [string, string[]][]) =>
  ({ store }: Seeding) =>
    within(store, twoLevels(groups));

const families = (store: Row) => familiesOf(store.business_type_id);

function groupRows({ store }: Seeding): Row[] {
  // Collects the children of each parent in the order the families come, since several families
  // can share one parent. A family whose group has no ' > ' adds only the parent. Repeated
  // children are not merged, so each child is expected from one family.
  const groups = new Map<string, string[]>();
  for (const { group } of families(store)) {
    const [parent, child] = group.split(' > ');
    const children = groups.get(parent!) ?? [];
    groups.set(parent!, child ? [...children, child] : children);
  }
  return within(store, twoLevels([...groups])).map((row) => ({
    ...row,
    category_id: 1,
    category_name: CATEGORIES[0]![0],
    pos_hidden: 0,
    ol_sub_hidden: 0,
    disabled: 0,
    photo: '',
    photo_md: '',
    photo_xs: '',
  }));
}

/**
 * Rounds to the nearest 500: 12300 becomes 12500 and 12200 becomes 12000.
 */
const round = (value: number) => Math.round(value / 500) * 500;

function productRow(
  { random, now, store, rows }: Seeding,
  family: Family,
  name: string,
  number: number,
): Row {
  // Adding 360 before the remainder keeps the hue from going negative: 5 - 14 gives -9, which
  // becomes 351.
  const hue = (family.hue + random.between(-14, 14) + 360) % 360;
  const photo = `${OWN}/pictures/goods/${family.kind}-${hue}.svg`;
  const price = round(random.between(...family.price));
  // Products hang on the lowest level named, so 'A > B' looks for B. The row must exist, which
  // holds because groupRows is made from the same families.
  const group = rows('productgroup').find((row) => row.name === family.group.split(' > ').pop())!;
  const brand = random.pick(rows('brand'));
  // About 15 in 100 products get one collection, picked from the second level or 'Terbaru'; the
  // other top collections are passed over.
  const collections = random.chance(0.15)
    ? [random.pick(rows('collection').filter((row) => row.parent_id || row.name === 'Terbaru'))]
    : [];
  // Fresh goods are sold without stock. This one flag therefore also decides barcode, weight,
  // shipping, stock and alerts further down.
  const track = family.fresh ? 0 : 1;
  // A function rather than a value, so that each flag below gets its own draw.
  const special = () => (random.chance(0.05) ? 1 : 0);
  // The id lies in the same range that within uses, and number also ends the sku: kind 'tool' with
  // number 7 gives 'TOO-0007'. Of the tracked products about 4 in 100 have no stock, and 6 in 100
  // of the rest have 1 to 4, below their alert of 5, so that both cases can be seen. The others
  // have 12 to 180.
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
    uom: family.unit ?? (family.fresh ? 'PRS' : 'PCS'),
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
    stock_qty: !track
      ? 0
      : random.chance(0.04)
        ? 0
        : random.chance(0.06)
          ? random.between(1, 4)
          : random.between(12, 180),
    hold_qty: 0,
    low_stock_alert: track ? 5 : 0,
    qty_fast_moving: track ? 20 : 0,
    is_out_stock: !track && random.chance(0.03) ? 1 : 0,
    order_with_serial: family.kind === 'tool' && price > 500000 ? 1 : 0,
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

/** What the outlets of a franchisor pay, by level. */
export const levels = (price: number): Row => ({
  must_buy: price % 1000 ? 0 : 1,
  sell_to_branch: round(price * 0.6),
  ...Object.fromEntries(
    [1, 2, 3, 4, 5].map((level) => [`sell_price_level_${level}`, round(price * (0.62 + level * 0.04))]),
  ),
});

function productRows(seeding: Seeding): Row[] {
  const products: Row[] = [];
  for (const family of families(seeding.store)) {
    for (const name of family.names.split(', ')) {
      // A family without sorts still gives each name once, through the list with one empty text;
      // trim then removes the space left behind. Numbers run on across families, which keeps ids
      // and skus apart within the store.
      for (const sort of family.sorts?.split(', ') ?? [''])
        products.push(productRow(seeding, family, `${name} ${sort}`.trim(), products.length + 1));
    }
  }
  return products;
}

/**
 * Builds every combination, the last list changing fastest: [S, M] and [X, Y] give S X, S Y, M X,
 * M Y. It has to start from one empty row, as starting from no rows would give none.
 */
const combine = (lists: string[][]): string[][] =>
  lists.reduce<string[][]>(
    (rows, list) => rows.flatMap((row) => list.map((option) => [...row, option])),
    [[]],
  );

function variantRows({ store, random, rows }: Seeding): Row[] {
  // Keyed by the last part of the group, the same text that products carry as product_group_name.
  // If two families with options shared that name, the later one would win.
  const options = new Map(
    families(store).flatMap((family) =>
      family.options ? [[family.group.split(' > ').pop(), family.options]] : [],
    ),
  );
  return rows('product')
    .filter((product) => product.has_variant)
    .flatMap((product) => {
      // Options such as 'Size: S, M | Colour: Red, Blue' become the lists [S, M] and [Red, Blue];
      // the labels before the colon are dropped here, as the product already holds them in
      // variant_label.
      const lists = options
        .get(product.product_group_name)!
        .split(' | ')
        .map((part) => part.split(': ')[1]!.split(', '));
      // The first combination is the default. With a single list each step costs 4000 more, so the
      // third variant is 8000 above the product; with several lists all variants keep the
      // product's price.
      const made = combine(lists).map((parts, index) =>
        variantOf(product, {
          name: parts.join(','),
          view_order: index + 1,
          is_default: index ? 0 : 1,
          stock_qty: product.track_inventory ? random.between(0, 24) : 0,
          sell_price_pos: product.sell_price_pos + index * 1000 * (lists.length > 1 ? 0 : 4),
        }),
      );
      // Replaces the stock drawn for the product, so that product and variants agree. Without
      // tracking all variants have 0, and so does the sum.
      product.stock_qty = made.reduce((sum, variant) => sum + variant.stock_qty, 0);
      return made;
    });
}

/** A variant with what it takes over from its product. */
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

export const catalogue: DomainSeed = {
  shared: {
    condition: () => [
      { id: 'N', name: 'Baru' },
      { id: 'R', name: 'Rekondisi' },
      { id: 'U', name: 'Bekas' },
    ],
    uom: () => UNITS.map(([id, name]) => ({ id, name })),
    // Shared rows belong to no store, so their ids are not shifted by within.
    category: () => twoLevels(CATEGORIES),
  },
  store: {
    productgroup: groupRows,
    // The first brand and each fourth after it get 2.5, the others 0.
    brand: () =>
      BRANDS.map((name, index) => ({ name, comission_pct: index % 4 ? 0 : 2.5, view_order: index + 1 })),
    collection: tree(COLLECTIONS),
    specification: tree(SPECIFICATIONS),
    product: productRows,
    productvariants: variantRows,
    productphotos: ({ rows }) =>
      rows('product').map(({ id, photo_md, photo_xs }) => ({ product_id: id, photo_md, photo_xs })),
    storeuom: () => UNITS.slice(0, 8).map(([uom_id, uom_name]) => ({ uom_id, uom_name })),
    productuom: () => [],
    // Takes at most 12 products, with three serials each: product 15 gets SN151, SN152 and SN153,
    // the last with status 'Z'. The single digit at the end keeps the numbers distinct between
    // products.
    productserials: ({ rows }) =>
      rows('product')
        .filter((product) => product.order_with_serial)
        .slice(0, 12)
        .flatMap((product) =>
          [1, 2, 3].map((number) => ({
            product_id: product.id,
            product_variant_id: 0,
            product_variant_name: '',
            serial_no: `SN${product.id}${number}`,
            status: number === 3 ? 'Z' : 'A',
            is_closedorders: 0,
            order_no: '',
            is_stockincomings: 1,
            is_stockoutgoings: 0,
            stock_in_out_ref: `SI-${1000 + number}`,
          })),
        ),
    productspecifications: ({ rows }) =>
      rows('product')
        .slice(0, 200)
        .map((product) => ({
          product_id: product.id,
          specification_id: rows('specification')[0]!.id,
          value: 'Indonesia',
        })),
    // Pairs each product with the one seven places on, wrapping round within the slice: of 60
    // products, number 55 counted from 0 gets number 2.
    productrelateds: ({ rows }) =>
      rows('product')
        .slice(0, 60)
        .map((product, index, all) => ({
          product_id: product.id,
          rel_product_id: all[(index + 7) % all.length]!.id,
        })),
    // From 10 pieces on the price is 8 percent lower, rounded again: 20000 gives 18400, which
    // becomes 18500. The tier is for the second customer type, and its id stays undefined if the
    // store has just one.
    productpricetiers: ({ rows }) =>
      rows('product')
        .slice(0, 40)
        .map((product) => ({
          product_id: product.id,
          product_variant_id: 0,
          customer_type_id: rows('customertype')[1]?.id,
          qty_from: 10,
          sell_price: round(product.sell_price * 0.92),
        })),
    productmaterials: ({ rows, random }) => {
      const raw = rows('product').filter((product) => product.is_raw_material);
      // Stores without raw materials get no recipes, since there would be nothing to pick from
      // below.
      if (!raw.length) return [];
      // Products without tracked stock get two material rows of 10 to 40 GR each. The picks are
      // independent, so both can name the same material.
      return rows('product')
        .filter((product) => !product.track_inventory)
        .flatMap((product) =>
          [1, 2].map(() => ({
            product_id: product.id,
            product_variant_id: 0,
            material_product_id: random.pick(raw).id,
            qty: random.between(1, 4) * 10,
            uom: 'GR',
            uom_conversion: 1000,
          })),
        );
    },
    productaddon: ({ rows }) =>
      [
        ['Ekstra Shot', 8000],
        ['Susu Oat', 10000],
        ['Keju Parut', 6000],
        ['Boba', 7000],
        ['Sambal', 3000],
      ].map(([name, price]) => ({
        name,
        price,
        product_qty: 1,
        product_id: null,
        product_variant_id: null,
        product_name: '',
        valid_product_groups: rows('productgroup')
          .slice(1, 3)
          .map(({ id, name: group }) => ({ id, name: group })),
        valid_products: [],
      })),
    productcombo: ({ rows, random }) =>
      ['Paket Pagi', 'Paket Berdua', 'Paket Rapat', 'Paket Hemat', 'Paket Keluarga'].map((name, index) => {
        // Both picks are independent and may hit the same product, which then stands in the packet
        // twice.
        const parts = [random.pick(rows('product')), random.pick(rows('product'))];
        // The packet costs a tenth less than its parts: 20000 and 15000 give 31500.
        const price = round(parts.reduce((sum, part) => sum + part.sell_price, 0) * 0.9);
        return {
          name,
          sku: `PKT-${index + 1}`,
          description: '',
          buy_price: round(price * 0.6),
          market_price: price,
          sell_price: price,
          sell_price_pos: price,
          comission: 0,
          min_order: 0,
          max_order: 0,
          loyalty_points: 0,
          weight: 0,
          pos_sell_price_dynamic: 0,
          published: 1,
          published_date: '2026-01-05',
          published_kiosk: 0,
          pos_hidden: 0,
          is_out_stock: 0,
          require_shipping: 0,
          non_taxable: 0,
          meta_keywords: '',
          meta_description: '',
          stock_qty: 0,
          photo_md: parts[0]!.photo_md,
          photo_xs: parts[0]!.photo_xs,
          parts: parts.map((part, place) => ({
            id: (index + 1) * 100 + place,
            product_id: part.id,
            product_variant_id: 0,
            qty: 1,
            parent_id: null,
          })),
        };
      }),
    lookbookgroup: () =>
      ['Pagi di Kafe', 'Di Rumah', 'Hadiah'].map((name, index) => ({ name, view_order: index + 1 })),
    // Book and group go by the same index, so there must be at least as many groups as books. The
    // books take products 0 to 3, 5 to 8 and 10 to 13, and show the picture of their first one. In
    // a store with fewer products the lists are shorter and the picture may be undefined.
    lookbook: ({ rows }) =>
      ['Secangkir Pagi', 'Sarapan Akhir Pekan', 'Kado Kecil'].map((name, index) => ({
        name,
        published: 1,
        look_book_group_id: rows('lookbookgroup')[index]!.id,
        photo_md: rows('product')[index * 5]?.photo_md,
        related_ids: rows('product')
          .slice(index * 5, index * 5 + 4)
          .map((row) => row.id),
      })),
  },
};
