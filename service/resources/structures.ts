/*
 * Declares the tables and special calls for a store's product groupings, units, add-ons, packets
 * and look books. The rules of the grouping tables are put together from small builders that add
 * product totals, keep order and parents, and copy names onto products. A packet keeps its parts
 * in its own row as little more than ids and quantities, and the product details are looked up for
 * the detail view. Calls that change parts of an existing packet go through onParts, which answers
 * with the whole packet.
 */
import { ok } from '../engine/answers';
import { special, table, view, type TableRules } from '../engine/declare';
import { withTexts } from '../engine/display';
import { idList, sum } from '../engine/lists';
import { byId, grouped, need, twoLevels } from '../engine/relations';
import { callIn } from '../engine/scope';
import { listRows, only, showRow } from '../engine/tables';
import type { Call, Row } from '../engine/types';
import { keepFile, OWN } from '../engine/uploads';
import { fullName, resolveRef, unitsOf } from './productSearch';

/** A list whose rows tell how many products belong to them. */
const counted = (name: string, own: (row: Row, call: Call) => number, rules: TableRules = {}): TableRules => {
  // Adds the row's own number to that of the rows below it, at whatever depth: a group with 2
  // products and children with 3 and 4 tells 9. The recursion ends only because parent_id forms no
  // loop.
  const count = (row: Row, call: Call): number =>
    own(row, call) + sum(grouped(call, name, 'parent_id').get(row.id) ?? [], (child) => count(child, call));
  return {
    ...rules,
    show: (row, call) => {
      // The children are taken out so that they can be put back as copies with their own totals.
      // Rows shown without children get no such key.
      const { children, ...shown } = rules.show?.(row, call) ?? {};
      return {
        total_product: count(row, call),
        ...shown,
        ...(children && {
          children: children.map((child: Row) => ({ ...child, total_product: count(child, call) })),
        }),
      };
    },
  };
};

/**
 * A new row goes behind all rows of both levels, whatever view_order was sent: with 4 rows it gets
 * 5. A parent_id that is missing, empty or 0 becomes null, which marks a top row. On a change the
 * body passes through untouched.
 */
const atTheEnd =
  (name: string): TableRules['read'] =>
  (body, call, before) =>
    before
      ? body
      : { ...body, parent_id: Number(body.parent_id) || null, view_order: call.rows(name).length + 1 };

const rowsWith = (table: string, column: string) => (row: Row, call: Call) =>
  grouped(call, table, column).get(row.id)?.length ?? 0;

/**
 * The read and removed given here stand after the spread, so they win over any that twoLevels
 * brings.
 */
const tree = (name: string, own: (row: Row, call: Call) => number): TableRules =>
  counted(name, own, { ...twoLevels(name), read: atTheEnd(name), removed: freeChildren(name) });

/**
 * A product holds its collections as a list of entries, so there is no single column to group by
 * and the products are searched instead.
 */
const inCollection = (row: Row, call: Call) =>
  call.rows('product').filter((product) => product.collections.some((entry: Row) => entry.id === row.id))
    .length;

/** Rows below a removed one move up. */
function freeChildren(name: string): TableRules['removed'] {
  // Only direct children change. They become top rows, since the row they pointed to is gone.
  return (row, call) => {
    for (const child of call.rows(name)) if (child.parent_id === row.id) child.parent_id = null;
  };
}

/** Products carry the name of their group or brand; those of a removed one have none. */
function namedIn(ids: string[], names: string[]): TableRules {
  // Products are matched by the first column of ids, but all the given columns are written, so
  // klasifikasi_id follows product_group_id. Without now, as after a removal, ids become null and
  // names ''. The filter has finished before the first write, so clearing the matched column does
  // not disturb the loop.
  const tell = (id: unknown, call: Call, now?: Row) => {
    for (const product of call.rows('product').filter((row) => row[ids[0]!] === id)) {
      for (const column of ids) product[column] = now?.id ?? null;
      for (const column of names) product[column] = now?.name ?? '';
    }
  };
  return { saved: (row, call) => tell(row.id, call, row), removed: (row, call) => tell(row.id, call) };
}

const inGroup = namedIn(['product_group_id', 'klasifikasi_id'], ['product_group_name', 'klasifikasi']);
const groups = tree('productgroup', rowsWith('product', 'product_group_id'));
const withPhoto: TableRules = {
  ...groups,
  saved: inGroup.saved,
  // This key replaces the one spread from groups, so both steps are called by hand: the first
  // frees the child groups, the second clears the group from its products.
  removed: (row, call) => {
    groups.removed!(row, call);
    inGroup.removed!(row, call);
  },
  read: (body, call, before) => {
    // One file name serves both picture sizes. Without a photo in the body neither key is set,
    // rather than being set to ''.
    const photo = body.photo
      ? { photo_md: `${OWN}/uploads/${body.photo}`, photo_xs: `${OWN}/uploads/${body.photo}` }
      : {};
    return {
      ...groups.read!(body, call, before),
      ...photo,
      category_name: call.db.find('category', body.category_id)?.name ?? before?.category_name ?? '',
    };
  },
};

/**
 * Fills a stored part with what the packet's view needs from the product. A part is looked up as
 * '12|7', or as '12|' when its variant is 0. If nothing is found the part is still shown, with an
 * empty product standing in so that the reads below do not fail.
 */
const component =
  (combo: Row, call: Call) =>
  (part: Row): Row => {
    const found = resolveRef(call, `${part.product_id}|${part.product_variant_id || ''}`);
    const { product, variant } = found ?? { product: {} as Row, variant: undefined };
    return {
      ...part,
      product_combo_id: combo.id,
      product_group_name: product.product_group_name,
      product_name: product.name,
      product_sku: product.sku,
      product_variant_name: variant?.name ?? '',
      product_variant_sku: variant?.sku ?? '',
      product_has_variant: product.has_variant,
      variant: (grouped(call, 'productvariants', 'product_id').get(product.id) ?? []).map(({ id, name }) => ({
        id,
        name,
      })),
      photo_md: product.photo_md,
      product_uom: found ? (unitsOf(call, product, variant)[0] ?? null) : null,
      uom_name: call.db.find('uom', product.uom)?.name ?? '',
    };
  };

/**
 * Turns references into new parts: '12|7' becomes product 12 with variant 7, and '12' becomes
 * product 12 with variant 0. The parts start at the top level, and whether the products exist is
 * not checked here.
 */
const parts = (refs: unknown, qty: unknown = 1): Row[] =>
  idList(refs).map((ref) => {
    const [product, variant] = ref.split('|');
    return {
      id: ++lastPart,
      product_id: Number(product),
      product_variant_id: Number(variant) || 0,
      qty,
      parent_id: null,
    };
  });
/**
 * One counter serves the packets of all stores. The first part made gets 100001, far above the ids
 * of the seeded parts, which end at 501.
 */
let lastPart = 100_000;

const combos: TableRules = {
  search: ['name', 'sku'],
  sort: '-id',
  // Nests the flat list of parts by parent_id, one level deep. A part below a child would appear
  // nowhere, so parents must be top parts themselves.
  detail: (combo, call) => {
    const all: Row[] = combo.parts.map(component(combo, call));
    const data = all
      .filter((part) => !part.parent_id)
      .map((part) => ({ ...part, children: { data: all.filter((child) => child.parent_id === part.id) } }));
    return { items: { data } };
  },
  // Items count only when the packet is made; later the parts change through the calls for items
  // below. A new packet takes the picture of its first part and a stock of 0, unless the body
  // sends its own, while parts cannot be overridden. The two ids taken out are not stored.
  read: ({ items, product_uom_id: _units, product_combo_id: _source, ...fields }, call, before) => {
    const chosen = parts(items);
    const photo = byId(call, 'product', chosen[0]?.product_id)?.photo_md ?? '';
    return before ? fields : { photo_md: photo, stock_qty: 0, ...fields, parts: chosen };
  },
  uploaded: (file, call) => {
    const combo = need(call, 'productcombo', call.id);
    Object.assign(combo, { photo_md: file.photo_md, photo_xs: file.photo_xs });
    return showRow(combo, combos, call);
  },
};

/** One change to the parts of a packet, answered with the whole packet. */
const onParts = (change: (combo: Row, call: Call) => void) => (call: Call) => {
  // The change works on the stored row itself, so no saving step follows it.
  const combo = need(call, 'productcombo', call.body.id);
  change(combo, call);
  return ok(showRow(combo, combos, call));
};

const addon: TableRules = {
  sort: '-id',
  // The row before is not looked at: a body without link_product or one of the valid lists reads
  // as having none, on a change too. Names are copied in at this moment and do not follow later
  // renames by themselves.
  read: ({ link_product, valid_product_groups, valid_products, ...fields }, call) => {
    const linked = link_product ? resolveRef(call, link_product) : undefined;
    return {
      ...fields,
      price: Number(fields.price) || 0,
      product_qty: Number(fields.product_qty) || 0,
      product_id: linked?.product.id ?? null,
      product_variant_id: linked?.variant?.id ?? null,
      product_name: linked ? fullName(linked.product, linked.variant) : '',
      valid_product_groups: idList(valid_product_groups)
        .map((id) => need(call, 'productgroup', id))
        .map(({ id, name }) => ({ id, name })),
      valid_products: idList(valid_products)
        .map((id) => need(call, 'product', id))
        .map(({ id, name }) => ({ id, name, pivot: { product_id: id } })),
    };
  },
};

/** The group of a look book may be typed: then it is made. */
function lookbookGroup(call: Call, sent: unknown): Row | undefined {
  if (!sent) return undefined;
  const groups = call.rows('lookbookgroup');
  // Ids and names are both compared as text, so 3 and '3' find the same group; the first row that
  // fits either way is taken.
  const known = groups.find(({ id, name }) => [String(id), name].includes(String(sent)));
  return known ?? call.db.insert('lookbookgroup', { name: sent, view_order: groups.length + 1 }, call.store);
}

export const lookbook: TableRules = {
  fields: 'id name photo_md group_name look_book_group_id published relateds'.split(' '),
  search: ['name'],
  sort: '-id',
  show: (book, call) => ({
    group_name: byId(call, 'lookbookgroup', book.look_book_group_id)?.name ?? '',
  }),
  // Related products that no longer exist drop out of the answer, while their ids stay in the
  // book.
  detail: (book, call) => ({
    relateds: book.related_ids
      .flatMap((id: number) => byId(call, 'product', id) ?? [])
      .map((product: Row) => only(['id', 'name', 'photo_md', 'product_group_name'], product)),
  }),
  // Leaving a key out differs from sending it empty: a missing group or relateds keeps the earlier
  // value, an empty one clears it. A photo_md in the body is ignored, as only an upload sets it.
  read: ({ relateds, look_book_group_id, ...fields }, call, before) => ({
    ...fields,
    look_book_group_id:
      look_book_group_id === undefined
        ? (before?.look_book_group_id ?? null)
        : (lookbookGroup(call, look_book_group_id)?.id ?? null),
    related_ids: relateds === undefined ? (before?.related_ids ?? []) : idList(relateds).map(Number),
    photo_md: before?.photo_md ?? '',
  }),
  uploaded: (file, call) => {
    const book = need(call, 'lookbook', call.id);
    book.photo_md = file.photo_md;
    return showRow(book, lookbook, call);
  },
};

export const structures = [
  table('/productgroup', withPhoto),
  special('POST /productgroup/uploadonly', (call) => ok([keepFile(call)])),
  view('/mobileproductgroup', 'productgroup', groups),
  table('/brand', {
    ...counted('brand', rowsWith('product', 'brand_id')),
    ...namedIn(['brand_id'], ['brand_name']),
    read: atTheEnd('brand'),
  }),
  table('/collection', tree('collection', inCollection)),
  table('/specification', tree('specification', rowsWith('productspecifications', 'specification_id'))),
  table('/category', { ...twoLevels('category'), perPage: 100 }),
  table('/condition'),
  table('/uom', { search: ['id', 'name'], perPage: 100 }),
  view('/searchuoms', 'uom', { search: ['id', 'name'], perPage: 100 }),
  table('/storeuom', { search: ['uom_id', 'uom_name'] }),
  table('/productaddon', addon),

  table('/productcombo', combos),
  special('GET /productcombo/copyfromstore/{id}', (call) =>
    listRows('productcombo', combos, callIn(call.db.get('store', call.id), call)),
  ),
  special('POST /productcombo/copy', (call) =>
    ok(call.db.insert('productcombo', combos.read!(call.body, call), call.store)),
  ),
  special('POST /productcombo/cloneproductcombofromstore', (call) => {
    // A call seen from the other store, so that the packets and their products are read there
    // while the copies are inserted here.
    const source = callIn(call.db.get('store', call.body.store_id), call);
    // The store's own products of the same name go into the copy.
    const owned = grouped(call, 'product', 'name');
    for (const id of idList(call.body.product_combo_id)) {
      // The clone keeps the copy from sharing nested values with the source packet, and the old id
      // is left out. Parts are matched by product name: if product 8 there is called like product
      // 21 here, the copy gets a part for 21. Names this store lacks are skipped.
      const { id: _id, parts: theirs, ...packet } = structuredClone(need(source, 'productcombo', id));
      const names = theirs.flatMap((part: Row) => byId(source, 'product', part.product_id)?.name ?? []);
      const own = names.flatMap((name: string) => owned.get(name)?.[0]?.id ?? []);
      call.db.insert('productcombo', { ...packet, parts: parts(own.join(',')) }, call.store);
    }
    return ok({});
  }),
  special(
    'POST /productcombo/additem',
    onParts((combo, { body }) => combo.parts.push(...parts(body.items, Number(body.qty) || 1))),
  ),
  special(
    'POST /productcombo/updateitem',
    onParts((combo, { body }) => {
      // The pk is the id of the part, not of its product. An unknown one changes nothing, and the
      // packet is answered as it is.
      const part = combo.parts.find((entry: Row) => String(entry.id) === String(body.pk));
      if (part && body.qty !== undefined) part.qty = Number(body.qty);
      if (part && body.product_variant_id !== undefined)
        part.product_variant_id = Number(body.product_variant_id) || 0;
    }),
  ),
  special(
    'POST /productcombo/removeitem',
    onParts((combo, { body }) => {
      // Comparing parent_id as well takes the children of a removed part along; otherwise they
      // would stay in the packet without being shown.
      combo.parts = combo.parts.filter(
        (part: Row) => ![part.id, part.parent_id].map(String).includes(String(body.pk)),
      );
    }),
  ),
  special(
    'POST /productcombo/sortingitems',
    onParts((combo, { body }) => {
      // Ranks follow the order of placing, each parent before its children: 5 with child 7, then
      // 6, gives 5 rank 0, 7 rank 1 and 6 rank 2. Placing also sets the parent, so one call can
      // both move and nest parts.
      const rank = new Map<string, number>();
      const place = (id: unknown, parent_id: unknown) => {
        const part = combo.parts.find((entry: Row) => String(entry.id) === String(id));
        if (part) part.parent_id = parent_id;
        rank.set(String(id), rank.size);
      };
      for (const top of body.sorted_ids ?? []) {
        place(top.id, null);
        for (const child of top.children ?? []) place(child.id, top.id);
      }
      // Those that were not named stay below their parents.
      const rankOf = ({ id }: Row) => rank.get(String(id)) ?? rank.size;
      // Unnamed parts share the rank behind all others, and as the sort is stable they keep their
      // order among themselves.
      combo.parts.sort((a: Row, b: Row) => rankOf(a) - rankOf(b));
    }),
  ),
  special('POST /estimatepriceproduct', (call) => {
    // A reference that names a variant counts with the variant's prices, otherwise with the
    // product's. References that are not found add nothing.
    const found = idList(call.body.product_ids)
      .flatMap((ref) => resolveRef(call, ref) ?? [])
      .map(({ product, variant }) => variant ?? product);
    const total = (name: string) => sum(found, (row) => row[name]);
    return ok(
      withTexts(
        {
          buy_price: total('buy_price'),
          market_price: total('market_price'),
          sell_price: total('sell_price'),
          sell_price_pos: total('sell_price_pos'),
        },
        call.language,
      ),
    );
  }),

  table(
    '/lookbookgroup',
    counted(
      'lookbookgroup',
      ({ id }, call) =>
        sum(grouped(call, 'lookbook', 'look_book_group_id').get(id) ?? [], (book) => book.related_ids.length),
      { read: atTheEnd('lookbookgroup') },
    ),
  ),
  table('/lookbook', lookbook),
  special('POST /lookbook/sorting', (call) => {
    const book = need(call, 'lookbook', call.body.id);
    // The sent list replaces the whole old one, so a product left out of it leaves the book.
    book.related_ids = idList(call.body.sorted_ids).map(Number);
    return ok(showRow(book, lookbook, call));
  }),
];
