/*
 * Serves product packets, which bundle several products, and repeats many edits in the other
 * target stores of a request. The packet of the same name there counts as the twin, and its parts
 * are matched by their goods because the ids differ. Part edits pass through `onParts`, which
 * finds the packet, changes it in place and shows it whole. Twins have to be looked up before the
 * open store's packet changes, or the match would be lost.
 */
import { ok } from '../engine/responses';
import { special, table, type TableRules } from '../engine/declare';
import { withTexts } from '../engine/display';
import { idList, sum } from '../engine/lists';
import { byId, findOr404 } from '../engine/relations';
import { callIn, ownStore, targetStores } from '../engine/scope';
import { listRows, runTable, showRow } from '../engine/tables';
import type { Call, Row } from '../engine/types';
import { componentOf, copyParts, goodsOf, newParts, twinOf } from './packetParts';

const combos: TableRules = {
  search: ['name', 'sku'],
  sort: '-id',
  // Turns the flat list of parts into a tree of two levels: parts without a parent at the top,
  // each with its direct children.
  detail: (combo, call) => {
    const all: Row[] = combo.parts.map((part: Row) => componentOf(part, combo, call));
    const data = all
      .filter((part) => !part.parent_id)
      .map((part) => ({ ...part, children: { data: all.filter((child) => child.parent_id === part.id) } }));
    return { items: { data } };
  },
  read: ({ items, product_uom_id, product_combo_id: _source, ...fields }, call, before) => {
    // Parts are built only for a new packet; an existing one keeps its parts here and changes them
    // through the item routes.
    if (before) return fields;
    // The first part's product lends its photo unless the body brings one. `parts` is spread last,
    // so a field of that name in the body cannot replace the list built here.
    const parts = newParts(items, product_uom_id);
    return {
      photo_md: byId(call, 'product', parts[0]?.product_id)?.photo_md ?? '',
      stock_qty: 0,
      ...fields,
      parts,
    };
  },
  uploaded: (file, call) => {
    const combo = findOr404(call, 'productcombo', call.id);
    Object.assign(combo, { photo_md: file.photo_md, photo_xs: file.photo_xs });
    return showRow(combo, combos, call);
  },
};

const otherTargets = (call: Call) =>
  targetStores(call)
    .filter((store) => store.id !== call.store.id)
    .map((store) => callIn(store, call));

/** The packets with the same name in the save's other target stores. */
const twinsOf = (combo: Row, call: Call) =>
  otherTargets(call).flatMap((there) => {
    // The name is the only link between packets of different stores, so a store without a packet
    // of that name is skipped.
    const twin = there.rows('productcombo').find(({ name }) => name === combo.name);
    return twin ? [{ twin, there }] : [];
  });

function copyPacket({ id: _id, parts, ...fields }: Row, from: Call, to: Call) {
  return to.db.insert('productcombo', { ...fields, parts: copyParts(parts, from, to) }, to.store);
}

/** The body names the open store's products, so the other target stores get their own of the same name. */
function create(call: Call) {
  const now = call.db.now();
  // The target stores steer the save and are not stored with the packet.
  const { to_store_id: _targets, ...fields } = call.body;
  const combo = { created_time: now, modified_time: now, ...combos.read!(fields, call) };
  const created = targetStores(call).map((store) => {
    // The open store takes the parts as they are, while another store gets copies that point to
    // its own products.
    if (store.id === call.store.id)
      return showRow(call.db.insert('productcombo', combo, store), combos, call);
    const there = callIn(store, call);
    return showRow(copyPacket(combo, call, there), combos, there);
  });
  // The answer shows just the packet of the first target store.
  return ok(created[0]);
}

function update(call: Call) {
  // Twins are found by the packet's current name, so they go first: the open store's update may
  // rename it.
  for (const { twin, there } of twinsOf(findOr404(call, 'productcombo', call.id), call))
    runTable('update', 'productcombo', combos, { ...there, id: String(twin.id) });
  return runTable('update', 'productcombo', combos, call);
}

/** Creates a handler that edits a packet's parts and responds with the whole packet. */
const onParts = (change: (combo: Row, call: Call) => void) => (call: Call) => {
  const combo = findOr404(call, 'productcombo', call.body.id);
  change(combo, call);
  return ok(showRow(combo, combos, call));
};

function addParts(combo: Row, call: Call) {
  const { items, product_uom_id, qty } = call.body;
  const added = newParts(items, product_uom_id, Number(qty) || 1);
  combo.parts.push(...added);
  // Only the newly added parts are copied, so the twin's existing parts stay untouched. A product
  // that the other store lacks is not added there.
  for (const { twin, there } of twinsOf(combo, call)) twin.parts.push(...copyParts(added, call, there));
}

/** The part identified by `pk`, then its counterpart in each other target store. */
function namedParts(combo: Row, call: Call) {
  // An unknown `pk` gives an empty list, which makes updating or removing do nothing.
  const part: Row | undefined = combo.parts.find(({ id }: Row) => String(id) === String(call.body.pk));
  if (!part) return [];
  const others = twinsOf(combo, call).flatMap(({ twin, there }) => {
    const goods = twinOf(part, call, there);
    const same: Row | undefined =
      goods &&
      twin.parts.find((one: Row) => Object.keys(goods).every((key) => (one[key] || 0) === (goods[key] || 0)));
    return same ? [{ combo: twin, part: same, there }] : [];
  });
  return [{ combo, part, there: call }, ...others];
}

function updatePart(combo: Row, call: Call) {
  const { qty, product_variant_id } = call.body;
  // The counterparts are found by the part's old variant, so this must happen before the variant
  // is changed below.
  const [own, ...others] = namedParts(combo, call);
  if (!own) return;
  if (qty !== undefined) own.part.qty = Number(qty);
  if (product_variant_id !== undefined) own.part.product_variant_id = Number(product_variant_id) || 0;
  // `twinOf` runs again on the changed part to get the other store's id for the new variant. If
  // the goods have no match there, only the quantity is copied.
  for (const { part, there } of others)
    Object.assign(part, twinOf(own.part, call, there), { qty: own.part.qty });
}

function removePart(from: Row, call: Call) {
  // Direct children go along with their parent, as they would otherwise point to a part that is
  // gone.
  for (const { combo, part } of namedParts(from, call))
    combo.parts = combo.parts.filter(({ id, parent_id }: Row) => id !== part.id && parent_id !== part.id);
}

/**
 * Ranks follow the tree from top to bottom: 7 with child 9, then 8, gives 7 rank 0, 9 rank 1 and 8
 * rank 2. A part's parent is set along the way, and unknown ids take a rank without any effect on
 * the parts.
 */
function sortParts(combo: Row, { body }: Call) {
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
  // Parts missing from the request go last, so they stay below their parents.
  const rankOf = ({ id }: Row) => rank.get(String(id)) ?? rank.size;
  // The sort is stable, so parts that share the last rank keep their present order.
  combo.parts.sort((a: Row, b: Row) => rankOf(a) - rankOf(b));
}

function estimate(call: Call) {
  const prices = newParts(call.body.product_ids, call.body.product_uom_id).map((part) => {
    const { product, variant, unit } = goodsOf(part, call);
    // Later spreads win: a price set on the unit replaces the variant's, which replaces the
    // product's.
    return { ...product, ...variant, ...unit };
  });
  const names = ['buy_price', 'market_price', 'sell_price', 'sell_price_pos'];
  // Each product counts once, whatever quantity is meant. Sell prices of 5000 and 7000 give 12000,
  // and a missing price adds 0.
  const totals = names.map((name) => [name, sum(prices, (row) => row[name] ?? 0)]);
  return ok(withTexts(Object.fromEntries(totals), call.language));
}

export const packets = [
  table('/productcombo', combos),
  special('POST /productcombo', create),
  special('PUT /productcombo/{id}', update),
  special('GET /productcombo/copyfromstore/{id}', (call) =>
    listRows('productcombo', combos, callIn(ownStore(call, call.id), call)),
  ),
  special('POST /productcombo/copy', (call) =>
    ok(call.db.insert('productcombo', combos.read!(call.body, call), call.store)),
  ),
  special('POST /productcombo/cloneproductcombofromstore', (call) => {
    // The ids in the body belong to the source store, so the packets are looked up there and
    // inserted into the open one.
    const source = callIn(ownStore(call, call.body.store_id), call);
    for (const id of idList(call.body.product_combo_id))
      copyPacket(findOr404(source, 'productcombo', id), source, call);
    return ok({});
  }),
  special('POST /productcombo/additem', onParts(addParts)),
  special('POST /productcombo/updateitem', onParts(updatePart)),
  special('POST /productcombo/removeitem', onParts(removePart)),
  special('POST /productcombo/sortingitems', onParts(sortParts)),
  special('POST /estimatepriceproduct', estimate),
];
