/*
 * Handles creating, editing, copying and deleting products together with the rows that hang on
 * them, such as variants, photos, price tiers and packet parts. Request fields pass through
 * readProduct, which turns typed names into ids; addProduct then stores the product before its
 * variants and photos, since those need its id. Creating and both kinds of copying share that
 * path. The product's own photo fields repeat its first row in productphotos, so code that changes
 * those rows must call showFirstPhoto afterwards.
 */
import { ok, refuse } from '../engine/responses';
import { special, table, type TableRules } from '../engine/declare';
import { withTexts } from '../engine/display';
import { flag, idList, sum } from '../engine/lists';
import { grouped, findOr404 } from '../engine/relations';
import { callIn, targetStores } from '../engine/scope';
import { listRows, showRow } from '../engine/tables';
import type { Call, Id, Row } from '../engine/types';
import { storeUpload } from '../engine/uploads';
import { variantOf } from '../seed/products';

const variantsOf = (call: Call, product: Row): Row[] =>
  grouped(call, 'productvariants', 'product_id').get(product.id) ?? [];

/**
 * The product's own stock_qty is ignored once it has variants: two variants with 3 and 4 in stock
 * give 7.
 */
export const stockOf = (call: Call, product: Row): number =>
  product.has_variant ? sum(variantsOf(call, product), (variant) => variant.stock_qty) : product.stock_qty;

const rules: TableRules = {
  search: ['name', 'sku', 'barcode', 'alt_name'],
  sort: '-id',
  ignore: ['store', 'collection_id'],
  where: (product, { query }) =>
    !query.collection_id ||
    product.collections.some((entry: Row) => String(entry.id) === query.collection_id),
  show: (product, call) => ({ variants: variantsOf(call, product), stock_qty: stockOf(call, product) }),
  detail: (product) => ({ variant: product.variants, klasifikasi: undefined }),
  removed: forget,
};

/** Cascade delete: removes the rows that refer to the product. */
function forget({ id }: Row, call: Call) {
  const drop = (name: string, column: string) => {
    const rows = call.rows(name);
    // The rows to keep are gathered before splice empties the array. Refilling the same array,
    // rather than replacing it, keeps the change visible to whoever else holds it.
    rows.splice(0, rows.length, ...rows.filter((row) => row[column] !== id));
  };
  drop('productrelateds', 'rel_product_id');
  drop('productmaterials', 'material_product_id');
  for (const packet of call.rows('productcombo')) {
    // Ids of the removed parts are collected first because other parts can name them as parent. If
    // part 7 goes and part 8 has parent_id 7, part 8 stays and its parent_id becomes null.
    const gone = packet.parts.filter((part: Row) => part.product_id === id).map((part: Row) => part.id);
    packet.parts = packet.parts
      .filter((part: Row) => !gone.includes(part.id))
      .map((part: Row) => (gone.includes(part.parent_id) ? { ...part, parent_id: null } : part));
  }
}

/** Finds a group, brand or collection by its typed name, creating it if needed. */
function named(call: Call, name: string, of: string): Row | undefined {
  if (!name) return undefined;
  const known = call.rows(of).find((row) => row.name.toLowerCase() === name.toLowerCase());
  // A new entry goes last: with 4 rows present its view_order is 5.
  return (
    known ?? call.db.insert(of, { name, parent_id: null, view_order: call.rows(of).length + 1 }, call.store)
  );
}

function readProduct(call: Call, sent: Row): Row {
  // These keys steer a copy or still need translating, so they are taken out before the rest is
  // stored as product columns.
  const {
    collection_names,
    product_id: _source,
    copy_photos: _photos,
    copy_variants: _variants,
    copy_wholesale_prices: _tiers,
    ...fields
  } = sent;
  const row: Row = { ...fields };
  // The `in` checks keep partial updates partial: a field that was not sent leaves the stored
  // value alone, while an empty group or brand name clears it.
  if ('has_variant' in sent) row.has_variant = flag(sent.has_variant);
  if ('product_group_name' in sent) {
    const group = named(call, sent.product_group_name, 'productgroup');
    Object.assign(row, {
      product_group_id: group?.id ?? null,
      klasifikasi_id: group?.id ?? null,
      klasifikasi: group?.name ?? '',
    });
  }
  if ('brand_name' in sent) row.brand_id = named(call, sent.brand_name, 'brand')?.id ?? null;
  // An empty string gives an empty list and so takes the product out of its collections. Names are
  // trimmed before the lookup, so "Sale, New" finds or creates "Sale" and "New".
  if (collection_names !== undefined) {
    row.collections = String(collection_names)
      .split(',')
      .filter(Boolean)
      .map((name) => named(call, name.trim(), 'collection')!)
      .map(({ id, name }) => ({ id, name }));
  }
  if ('condition_id' in sent) row.condition_name = call.db.find('condition', sent.condition_id)?.name ?? '';
  return row;
}

const EMPTY: Row = {
  collections: [],
  stock_qty: 0,
  hold_qty: 0,
  low_stock_alert: 0,
  is_out_stock: 0,
  track_inventory: 0,
  predefined_order_notes: '',
  variant_label: '',
  product_franchisor: null,
  photo_md: '',
  photo_xs: '',
};

function keepPhotos(call: Call, product: Row, files: Row[] | undefined) {
  // No list at all leaves the photos as they are; an empty list deletes them.
  if (!files) return;
  const rows = call.rows('productphotos');
  // filter returns a separate array, so removing from rows inside the loop skips nothing.
  for (const old of rows.filter((row) => row.product_id === product.id)) rows.splice(rows.indexOf(old), 1);
  for (const { photo_md, photo_xs = photo_md } of files)
    call.db.insert('productphotos', { product_id: product.id, photo_md, photo_xs }, call.store);
  showFirstPhoto(call, product.id);
}

function showFirstPhoto(call: Call, productId: Id) {
  const product = findOr404(call, 'product', productId);
  // Table order decides which photo is first; with none left both fields become empty strings.
  const first = call.rows('productphotos').find((row) => row.product_id === product.id);
  Object.assign(product, { photo_md: first?.photo_md ?? '', photo_xs: first?.photo_xs ?? '' });
}

function addVariants(call: Call, product: Row, variants: Row[] = []) {
  for (const { file, id: _id, ...variant } of variants) {
    const photo = file?.[0]
      ? { photo_md: file[0].photo_md, photo_xs: file[0].photo_xs ?? file[0].photo_md }
      : {};
    // Counted anew for each variant, so numbering continues after the existing ones: with 2
    // stored, the next gets view_order 3. Only a variant added while the product has none becomes
    // the default.
    const count = call.rows('productvariants').filter((row) => row.product_id === product.id).length;
    call.db.insert(
      'productvariants',
      variantOf(product, {
        ...variant,
        ...photo,
        stock_qty: Number(variant.stock_qty) || 0,
        view_order: count + 1,
        is_default: count ? 0 : 1,
      }),
      call.store,
    );
  }
  if (variants.length) product.has_variant = 1;
}

function addProduct(call: Call, sent: Row, variants: Row[], files?: Row[]): Row {
  const fields = readProduct(call, sent);
  const product = call.db.insert(
    'product',
    { ...EMPTY, ...fields, stock_qty: Number(fields.stock_qty) || 0, created_time: call.db.now() },
    call.store,
  );
  addVariants(call, product, variants);
  // Even an empty list must be passed on: copied fields can bring the source's photo_md along, and
  // showFirstPhoto resets it to match the photo rows of the new product.
  keepPhotos(call, product, files ?? []);
  return product;
}

const create = (call: Call) => {
  const { product = {}, file } = call.body;
  // Variants in the request count only if has_variant is on; otherwise they are ignored.
  const variant = flag(product.has_variant) ? call.body.variant : [];
  if (!product.name) return refuse(422, call.say('Nama produk harus diisi', 'The product needs a name'));
  const made = targetStores(call).map((store) => addProduct(callIn(store, call), product, variant, file));
  return ok(withTexts(made[0]!, call.language));
};

/** Also updates the product with the same SKU in the other target stores. */
const update = (call: Call) => {
  const here = findOr404(call, 'product', call.id);
  // Read before the loop, because the first pass may already give `here` a new SKU, while the
  // other stores must be searched by the old one. With an empty SKU only the current store is
  // updated.
  const { sku } = here;
  for (const store of new Set([call.store, ...targetStores(call)])) {
    const there = callIn(store, call);
    const product =
      store.id === call.store.id ? here : sku && there.rows('product').find((row) => row.sku === sku);
    if (!product) continue;
    // readProduct runs once per store so that groups, brands and collections are found or created
    // in that store, not shared by id.
    const fields = readProduct(there, call.body.product ?? {});
    const franchisor = fields.product_franchisor && {
      product_franchisor: { ...product.product_franchisor, ...fields.product_franchisor },
    };
    Object.assign(product, fields, franchisor);
    keepPhotos(there, product, call.body.file);
  }
  return ok(showRow(here, rules, call));
};

function removeProducts(call: Call, ids: string[]) {
  for (const id of ids) {
    const rows = call.rows('product');
    const product = findOr404(call, 'product', id);
    rows.splice(rows.indexOf(product), 1);
    forget(product, call);
  }
  return ok({});
}

/** Copies a product and its related rows from any of the user's stores. */
function copyFrom(
  source: Call,
  product: Row,
  call: Call,
  fields: Row,
  take: { photos: boolean; variants: boolean; tiers: boolean },
) {
  const of = (name: string) =>
    source
      .rows(name)
      .filter((row) => row.product_id === product.id)
      .map(({ id: _id, product_id: _product, ...row }) => row);
  // has_variant comes last and starts at 0, overriding the source's value; addVariants sets it to
  // 1 if variants are copied.
  const copy = addProduct(
    call,
    { product_franchisor: product.product_franchisor, ...fields, has_variant: 0 },
    take.variants ? of('productvariants') : [],
    take.photos ? of('productphotos') : [],
  );
  if (take.tiers)
    for (const tier of of('productpricetiers'))
      call.db.insert('productpricetiers', { ...tier, product_id: copy.id }, call.store);
  return copy;
}

const withCategory = (product: Row): Row => ({ category_name: product.klasifikasi });

const storeCall = (call: Call, id: Id): Call => {
  const store = call.db.get('store', id);
  const member = call.db
    .rows('membership')
    .some((row) => row.user_id === call.user.id && row.store_id === store.id);
  // A store the user has no membership in is replaced by the call's own store.
  return callIn(member ? store : call.store, call);
};

const FIRST_UPLOAD = 9_000_000;

export const products = [
  table('/product', rules),
  special('POST /product', create),
  special('PUT /product/{id}', update),
  special('PUT /product/updateordernotes/{id}', (call) => {
    const product = findOr404(call, 'product', call.id);
    product.predefined_order_notes = call.body.predefined_order_notes ?? '';
    return ok(showRow(product, rules, call));
  }),
  special('POST /product/bulkdelete', (call) => removeProducts(call, idList(call.body.product_id))),
  special('POST /product/copy', (call) => {
    const { body } = call;
    const source = findOr404(call, 'product', body.product_id);
    const copy = copyFrom(call, source, call, body, {
      photos: !!body.copy_photos,
      variants: !!body.copy_variants,
      tiers: !!body.copy_wholesale_prices,
    });
    copy.variant_label = body.copy_variants ? source.variant_label : '';
    return ok(withTexts(copy, call.language));
  }),
  special('GET /product/copyfromstore/{id}', (call) =>
    listRows('product', { ...rules, show: withCategory }, storeCall(call, call.id)),
  ),
  special('POST /product/cloneproductfromstore', (call) => {
    const source = storeCall(call, call.body.store_id);
    for (const id of idList(call.body.product_id)) {
      const { id: _id, collections, ...product } = findOr404(source, 'product', id);
      // Collection ids belong to the source store, so they travel as names, which readProduct
      // looks up or creates in the target store.
      const names = collections.map((entry: Row) => entry.name).join(',');
      const copy = copyFrom(
        source,
        findOr404(source, 'product', id),
        call,
        { ...product, collection_names: names },
        { photos: true, variants: true, tiers: false },
      );
      copy.variant_label = product.variant_label;
    }
    return ok({});
  }),
  special('POST /product/addvariant/{id}', (call) => {
    const product = findOr404(call, 'product', call.id);
    product.variant_label = call.body.product?.variant_label ?? product.variant_label;
    addVariants(call, product, call.body.variant);
    return ok({});
  }),
  special('POST /product/upload', (call) => {
    const file = storeUpload(call);
    // Photos are deleted by id, so an upload's id must not collide with an existing photo's.
    return ok([{ ...file, id: FIRST_UPLOAD + file.id }]);
  }),
  table('/productphotos', { removed: (photo, call) => showFirstPhoto(call, photo.product_id), perPage: 100 }),
  special('POST /productphotos/sorting', (call) => {
    const order = idList(call.body.sorted_ids);
    const rows = call.rows('productphotos');
    const own = rows.filter((row) => String(row.product_id) === String(call.body.product_id));
    // Positions in sorted_ids give the order: for 7,5 photo 7 has index 0 and photo 5 has index 1.
    own.sort((a, b) => order.indexOf(String(a.id)) - order.indexOf(String(b.id)));
    // This product's photos move to the end of the table in their new order, while other products'
    // photos keep theirs. Since table order counts, the first of them then becomes the product's
    // photo.
    rows.splice(0, rows.length, ...rows.filter((row) => !own.includes(row)), ...own);
    showFirstPhoto(call, call.body.product_id);
    return ok(own);
  }),
];
