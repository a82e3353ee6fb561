/*
 * Seeds the product catalogue: a few code lists shared by all stores, and the tables each store
 * has of its own. Short name lists at the top become rows, and two-level ones go through
 * `twoLevels` for ids and parent links, then through `within` when they belong to one store. Most
 * other tables are derived from rows seeded earlier, above all `product`, which they read through
 * `rows`. They often pick by position, so the order of the lists and of the product rows decides
 * what links to what.
 */
import type { DomainSeed, Seeding } from '../engine/database';
import type { Row } from '../engine/types';
import { families, productRows, round, variantRows } from './products';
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
 * The first name must stay first: `groupRows` files every product group under it with the fixed id
 * 1.
 */
const CATEGORIES: [string, string[]][] = [
  ['Makanan & Minuman', ['Minuman', 'Makanan', 'Bahan Makanan']],
  ['Rumah Tangga', ['Dapur', 'Dekorasi']],
  ['Gaya Hidup', ['Pakaian', 'Hobi', 'Buku']],
  ['Kesehatan & Kecantikan', []],
  ['Otomotif', []],
];

/**
 * Order matters: `storeuom` takes the first eight, so KRT and PRS exist as shared units but not as
 * store units.
 */
const UNITS: [string, string][] = [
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

/** Flattens [parent, children] names into rows linked by `parent_id`. */
const twoLevels = (groups: [string, string[]][]): Row[] => {
  const rows: Row[] = [];
  for (const [name, children] of groups) {
    // The id is the row's coming position, counted from 1, so parents and children share one
    // sequence. In `COLLECTIONS`, Musim Hujan gets 1, its children 2 and 3, and Hadiah 4.
    const parent = { id: rows.length + 1, name, parent_id: null };
    rows.push(parent);
    for (const child of children) rows.push({ id: rows.length + 1, name: child, parent_id: parent.id });
  }
  // One running order over both levels, which keeps each child directly after its parent.
  return rows.map((row, index) => ({ ...row, view_order: index + 1 }));
};

/** Shifts the ids into the store's id range, as `Database` would assign them. */
const within = (store: Row, rows: Row[]): Row[] => {
  // The main store has base 0 and the store after it 100,000, so its row 4 becomes 100,004. Ranges
  // stay apart as long as a table has fewer than 100,000 rows per store.
  const base = (store.id - MAIN_STORE) * 100_000;
  // The parent link moves by the same base as the id, or children would point into another store's
  // range. A null parent stays null.
  return rows.map((row) => ({ ...row, id: base + row.id, parent_id: row.parent_id && base + row.parent_id }));
};

/**
 * Binds a name list now and returns the seeding function that is run later for a given store.
 */
export const tree =
  (groups: [string, string[]][]) =>
  ({ store }: Seeding) =>
    within(store, twoLevels(groups));

/**
 * Rebuilds the group tree from the "parent > child" paths of the store's product families. The map
 * keeps parents in the order they first appear, which fixes their ids. A path without a child
 * still registers its parent and leaves the children found so far as they are.
 */
function groupRows({ store }: Seeding): Row[] {
  const groups = new Map<string, string[]>();
  for (const { group } of families(store)) {
    const [parent, child] = group.split(' > ');
    const children = groups.get(parent!) ?? [];
    groups.set(parent!, child ? [...children, child] : children);
  }
  // Category id 1 is right in every store, since the shared category rows are never shifted by
  // `within`.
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

export const catalogue: DomainSeed = {
  shared: {
    condition: () => [
      { id: 'N', name: 'Baru' },
      { id: 'R', name: 'Rekondisi' },
      { id: 'U', name: 'Bekas' },
    ],
    uom: () => UNITS.map(([id, name]) => ({ id, name })),
    category: () => twoLevels(CATEGORIES),
  },
  store: {
    productgroup: groupRows,
    // Every fourth brand, starting with the first, has a commission: Senja, Pagi and Sinar Jaya
    // get 2.5, the others 0.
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
    // Gives three serials to each of the first twelve products that are ordered by serial, the
    // third with a different status. The last digit is the number within the product, as in SN71
    // to SN73 for product 7, so serials of different products cannot coincide.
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
    // The value fits only the first specification, Asal, so that name must stay at the head of
    // `SPECIFICATIONS`.
    productspecifications: ({ rows }) =>
      rows('product')
        .slice(0, 200)
        .map((product) => ({
          product_id: product.id,
          specification_id: rows('specification')[0]!.id,
          value: 'Indonesia',
        })),
    // Links each of the first 60 products to the one seven places on, wrapping at the end: with 60
    // products, index 53 links to index 0. A list of exactly seven, or of one, would link products
    // to themselves.
    productrelateds: ({ rows }) =>
      rows('product')
        .slice(0, 60)
        .map((product, index, all) => ({
          product_id: product.id,
          rel_product_id: all[(index + 7) % all.length]!.id,
        })),
    // Grants the second customer type 8% off from ten pieces: a price of 10,000 becomes 9,200
    // before rounding.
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
    // Gives each product without stock tracking a recipe of two raw materials, 10 to 40 grams
    // each. The draws are independent, so both lines can name the same material. Of the two, only
    // the first can be marked as coming from the franchisor.
    productmaterials: ({ rows, random, store }) => {
      const raw = rows('product').filter((product) => product.is_raw_material);
      // Without raw materials there is nothing to pick from, so the store gets no recipes.
      if (!raw.length) return [];
      return rows('product')
        .filter((product) => !product.track_inventory)
        .flatMap((product) =>
          [1, 0].map((isFirst) => ({
            product_id: product.id,
            product_variant_id: 0,
            must_buy_from_franchisor: store.is_franchisor ? isFirst : 0,
            is_materials_from_franchisor: product.is_product_from_franchisor ? isFirst : 0,
            material_product_id: random.pick(raw).id,
            qty: random.between(1, 4) * 10,
            uom: 'GR',
            uom_conversion: 1000,
          })),
        );
    },
    // Each add-on is offered for the second and third product group rows, whichever names those
    // have, so a change in the order of the groups moves the add-ons too.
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
        // Both draws come from the full product list, so a packet may hold the same product twice.
        const parts = [random.pick(rows('product')), random.pick(rows('product'))];
        // A packet costs 10% less than its parts: 20,000 and 30,000 give 45,000 before rounding,
        // and the buying price is 60% of that.
        const price = round(parts.reduce((sum, part) => sum + part.sell_price, 0) * 0.9);
        // Part ids start at a hundred per packet. The fifth packet has parts 500 and 501 without a
        // parent, then substitutes 502 and 503 whose `parent_id` is 500.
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
          // The last packet offers substitutes for its first product.
          parts: [...parts, ...(index === 4 ? rows('product').slice(20, 22) : [])].map((part, place) => ({
            id: (index + 1) * 100 + place,
            product_id: part.id,
            product_variant_id: 0,
            qty: 1,
            parent_id: place < parts.length ? null : (index + 1) * 100,
          })),
        };
      }),
    lookbookgroup: () =>
      ['Pagi di Kafe', 'Di Rumah', 'Hadiah'].map((name, index) => ({ name, view_order: index + 1 })),
    // Entry and group are paired by index, so both lists need the same length. Each entry relates
    // to four products, at 0 to 3, 5 to 8 and 10 to 13, and shows the photo of its first.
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
