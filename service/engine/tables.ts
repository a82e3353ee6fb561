/*
 * Runs one operation on a declared table or view, for the selected store, and bends it to the
 * hooks in the rules. Lists and documents share one path: `where` narrows the rows, `show` is laid
 * over each, then the query filters and sorts. Updates, removals and sorting change the stored
 * rows in place, so they need `call.rows` to hand out the live array. The hooks `saved` and
 * `removed` run after the change, and a write answers with rows as they then stand, except a
 * removal, which answers an empty object.
 */
import { ok } from './answers';
import type { Operation, TableRules } from './declare';
import { withTexts } from './display';
import { sendDocument } from './documents';
import { filterRows, pageOf, sortRows } from './query';
import { Refusal, type Call, type Row, type ServiceAnswer } from './types';
import { keepFile } from './uploads';

/** "5,6", [5, 6] or [{id: 5}] as a list of ids. */
export const idList = (value: unknown): string[] =>
  (Array.isArray(value) ? value : String(value ?? '').split(','))
    .map((part) => String(typeof part === 'object' && part ? part.id : part).trim())
    .filter(Boolean);

/** The rows of a table as a list shows them, before filters. */
export function visibleRows(name: string, rules: TableRules, call: Call): Row[] {
  // `where` sees the stored row, without what `show` adds. `show` may return just the fields it
  // adds or replaces.
  const { where, show } = rules;
  let rows = call.rows(name);
  if (where) rows = rows.filter((row) => where(row, call));
  return show ? rows.map((row) => ({ ...row, ...show(row, call) })) : rows;
}

/**
 * Ignored keys must go before filterRows sees them; `where` and `show` can still read them from
 * `call.query`.
 */
const queryFor = (rules: TableRules, call: Call) =>
  rules.ignore ? Object.fromEntries(Object.entries(call.query).filter(([key]) => !rules.ignore!.includes(key))) : call.query;

export function selectRows(name: string, rules: TableRules, call: Call): Row[] {
  // Filtering comes after `show`, so filterRows and sortRows also see the fields that only `show`
  // makes.
  const query = queryFor(rules, call);
  return sortRows(filterRows(visibleRows(name, rules, call), query, rules), query, rules);
}

export function listRows(name: string, rules: TableRules, call: Call): ServiceAnswer {
  const { part, meta } = pageOf(selectRows(name, rules, call), call.query, rules.perPage);
  return ok(
    part.map((row) => withTexts(row, rules.statuses)),
    { meta },
  );
}

export function showRow(row: Row, rules: TableRules, call: Call): Row {
  // `detail` gets the row with the fields of `show` already on it, and may replace them.
  const full = { ...row, ...rules.show?.(row, call) };
  return withTexts({ ...full, ...rules.detail?.(full, call) }, rules.statuses);
}

function pickRow(name: string, rules: TableRules, call: Call): Row {
  const key = rules.key ?? 'id';
  // Compared as text, since the id of the call is a string while a stored one may be a number.
  // updateRow writes to the very object found here.
  const row = call.rows(name).find((candidate) => String(candidate[key]) === call.id);
  if (!row) throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
  return row;
}

/** The other stores that a save names, always among those of the user. */
function otherStores(call: Call): Row[] {
  const { body, db, user, store } = call;
  const all = Number(body.to_allstore_id ?? 0) === 1;
  const named = idList(body.to_store_id);
  if (!all && !named.length) return [];
  const mine = db.rows('membership').filter((entry) => entry.user_id === user.id);
  // The current store is left out because createRow has already inserted there. A named store
  // without a membership drops out without a refusal.
  return db
    .rows('store')
    .filter((other) => other.id !== store.id && mine.some((entry) => entry.store_id === other.id))
    .filter((other) => all || named.includes(String(other.id)));
}

function createRow(name: string, rules: TableRules, call: Call): ServiceAnswer {
  const { db, store } = call;
  // These keys steer the request and are kept out of the stored row.
  const { id: _id, _method, to_store_id: _to, to_allstore_id: _all, ...fields } = call.body;
  const stamp = { created_time: db.now(), modified_time: db.now() };
  // The stamp is laid first, so a created_time among the fields wins over it.
  const make = () => ({ ...stamp, ...(rules.read ? rules.read(fields, call) : fields) });
  const row = db.insert(name, make(), store);
  rules.saved?.(row, call);
  for (const other of otherStores(call)) {
    // Stores that share a table give the same array, where a second insert would double the row.
    // The deep copy keeps nested lists apart between stores.
    if (db.rows(name, other) !== db.rows(name, store)) db.insert(name, { ...structuredClone(row), id: undefined }, other);
  }
  return ok(showRow(row, rules, call));
}

function updateRow(name: string, rules: TableRules, call: Call): ServiceAnswer {
  const row = pickRow(name, rules, call);
  const { id: _id, _method, to_store_id: _to, to_allstore_id: _all, ...fields } = call.body;
  // A shallow copy: a nested object changed in place changes here too.
  const before = { ...row };
  // Fields that did not come keep their values; modified_time is laid last, so a sent one cannot
  // win.
  Object.assign(row, rules.read ? rules.read(fields, call, before) : fields, { modified_time: call.db.now() });
  rules.saved?.(row, call, before);
  return ok(showRow(row, rules, call));
}

function removeRows(name: string, rules: TableRules, call: Call): ServiceAnswer {
  // The first key such as `id`, `ids` or `product_ids`; its value counts only when neither
  // `call.id` nor a list body names rows.
  const named = Object.entries(call.body).find(([key]) => /(^|_)ids?$/.test(key))?.[1];
  const ids = call.id ? [call.id] : idList(call.list.length ? call.list : named);
  const rows = call.rows(name);
  // A new list, so the splices below do not disturb the loop over it. Ids without a row are passed
  // over as long as one is found.
  const gone = rows.filter((row) => ids.includes(String(row[rules.key ?? 'id'])));
  if (!gone.length) throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
  for (const row of gone) {
    rows.splice(rows.indexOf(row), 1);
    rules.removed?.(row, call);
  }
  return ok({});
}

type Place = { id: number | string; children?: Place[] };

/** `sorted_ids` lists all rows in their new order, with children below their parents. */
function sortTable(name: string, rules: TableRules, call: Call): ServiceAnswer {
  const wanted = call.body.sorted_ids ?? call.body.sorted ?? call.list;
  const places: Place[] = typeof wanted === 'string' ? parseList(wanted) : (wanted ?? []);
  const rows = call.rows(name);
  const ranks = new Map<string, number>();
  const walk = (list: Place[], parent: unknown) => {
    for (const place of list) {
      const entry = typeof place === 'object' ? place : { id: place };
      // The rank is the number of ids ranked before, parents ahead of their children: 5 with a
      // child 7, then 2, gives 5 rank 0, 7 rank 1 and 2 rank 2.
      ranks.set(String(entry.id), ranks.size);
      const row = rows.find((candidate) => String(candidate.id) === String(entry.id));
      if (row && 'parent_id' in row) row.parent_id = parent;
      if (entry.children) walk(entry.children, row?.id ?? null);
    }
  };
  walk(places, null);
  // Rows that were not named share the last rank, and the stable sort keeps their order among
  // themselves.
  rows.sort((a, b) => (ranks.get(String(a.id)) ?? ranks.size) - (ranks.get(String(b.id)) ?? ranks.size));
  rows.forEach((row, index) => {
    if ('view_order' in row) row.view_order = index + 1;
  });
  return ok(visibleRows(name, rules, call).map((row) => withTexts(row, rules.statuses)));
}

function parseList(text: string): Place[] {
  try {
    return JSON.parse(text);
  } catch {
    // "5,6" is not JSON, so it ends here as two places without children.
    return idList(text).map((id) => ({ id }));
  }
}

export function runTable(operation: Operation, name: string, rules: TableRules, call: Call): ServiceAnswer {
  switch (operation) {
    case 'list':
      return listRows(name, rules, call);
    case 'one':
      return ok(showRow(pickRow(name, rules, call), rules, call));
    case 'create':
      return createRow(name, rules, call);
    case 'update':
      return updateRow(name, rules, call);
    case 'remove':
      return removeRows(name, rules, call);
    case 'sort':
      return sortTable(name, rules, call);
    case 'upload': {
      const file = keepFile(call);
      return ok(rules.uploaded ? rules.uploaded(file, call) : [file]);
    }
    case 'document':
      // A document takes every selected row, where a list takes one page.
      return sendDocument(selectRows(name, rules, call), rules, call);
  }
}
