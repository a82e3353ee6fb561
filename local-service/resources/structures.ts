import { ok } from '../engine/responses';
import { special, table, view, type TableRules } from '../engine/declare';
import { idList, sum } from '../engine/lists';
import { byId, grouped, findOr404, twoLevels } from '../engine/relations';
import { pickFields, showRow } from '../engine/tables';
import type { Call, Row } from '../engine/types';
import { storeUpload, OWN_ORIGIN } from '../engine/uploads';
import { packets } from './packets';
import { fullName, resolveRef } from './productSearch';

/** Table rules that add a product count to each row. */
const counted = (name: string, own: (row: Row, call: Call) => number, rules: TableRules = {}): TableRules => {
  const count = (row: Row, call: Call): number =>
    own(row, call) + sum(grouped(call, name, 'parent_id').get(row.id) ?? [], (child) => count(child, call));
  return {
    ...rules,
    show: (row, call) => {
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

const atTheEnd =
  (name: string): TableRules['read'] =>
  (body, call, before) =>
    before
      ? body
      : { ...body, parent_id: Number(body.parent_id) || null, view_order: call.rows(name).length + 1 };

const rowsWith = (table: string, column: string) => (row: Row, call: Call) =>
  grouped(call, table, column).get(row.id)?.length ?? 0;

const tree = (name: string, own: (row: Row, call: Call) => number): TableRules =>
  counted(name, own, { ...twoLevels(name), read: atTheEnd(name), removed: freeChildren(name) });

const inCollection = (row: Row, call: Call) =>
  call.rows('product').filter((product) => product.collections.some((entry: Row) => entry.id === row.id))
    .length;

/** Children of a deleted row move to the top level. */
function freeChildren(name: string): TableRules['removed'] {
  return (row, call) => {
    for (const child of call.rows(name)) if (child.parent_id === row.id) child.parent_id = null;
  };
}

/** Keeps the group or brand name stored on products in sync, and clears it on delete. */
function namedIn(ids: string[], names: string[]): TableRules {
  const syncName = (id: unknown, call: Call, now?: Row) => {
    for (const product of call.rows('product').filter((row) => row[ids[0]!] === id)) {
      for (const column of ids) product[column] = now?.id ?? null;
      for (const column of names) product[column] = now?.name ?? '';
    }
  };
  return {
    saved: (row, call) => syncName(row.id, call, row),
    removed: (row, call) => syncName(row.id, call),
  };
}

const inGroup = namedIn(['product_group_id', 'klasifikasi_id'], ['product_group_name', 'klasifikasi']);
const groups = tree('productgroup', rowsWith('product', 'product_group_id'));
const withPhoto: TableRules = {
  ...groups,
  saved: inGroup.saved,
  removed: (row, call) => {
    groups.removed!(row, call);
    inGroup.removed!(row, call);
  },
  read: (body, call, before) => {
    const photo = body.photo
      ? { photo_md: `${OWN_ORIGIN}/uploads/${body.photo}`, photo_xs: `${OWN_ORIGIN}/uploads/${body.photo}` }
      : {};
    return {
      ...groups.read!(body, call, before),
      ...photo,
      category_name: call.db.find('category', body.category_id)?.name ?? before?.category_name ?? '',
    };
  },
};

const addon: TableRules = {
  sort: '-id',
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
        .map((id) => findOr404(call, 'productgroup', id))
        .map(({ id, name }) => ({ id, name })),
      valid_products: idList(valid_products)
        .map((id) => findOr404(call, 'product', id))
        .map(({ id, name }) => ({ id, name, pivot: { product_id: id } })),
    };
  },
};

/** Finds a look book group by id or typed name, creating it if needed. */
function lookbookGroup(call: Call, sent: unknown): Row | undefined {
  if (!sent) return undefined;
  const groups = call.rows('lookbookgroup');
  const known = groups.find(({ id, name }) => [String(id), name].includes(String(sent)));
  return known ?? call.db.insert('lookbookgroup', { name: sent, view_order: groups.length + 1 }, call.store);
}

export const lookbook: TableRules = {
  fields: 'id name photo_md group_name look_book_group_id published view_order relateds'.split(' '),
  search: ['name'],
  sort: '-id',
  show: (book, call) => ({
    group_name: byId(call, 'lookbookgroup', book.look_book_group_id)?.name ?? '',
  }),
  detail: (book, call) => ({
    relateds: book.related_ids
      .flatMap((id: number) => byId(call, 'product', id) ?? [])
      .map((product: Row) => pickFields(['id', 'name', 'photo_md', 'product_group_name'], product)),
  }),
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
    const book = findOr404(call, 'lookbook', call.id);
    book.photo_md = file.photo_md;
    return showRow(book, lookbook, call);
  },
};

export const structures = [
  table('/productgroup', withPhoto),
  special('POST /productgroup/uploadonly', (call) => ok([storeUpload(call)])),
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

  ...packets,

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
    const book = findOr404(call, 'lookbook', call.body.id);
    book.related_ids = idList(call.body.sorted_ids).map(Number);
    return ok(showRow(book, lookbook, call));
  }),
];
