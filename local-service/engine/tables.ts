/*
 * Carries out the operations on a declared table, with runTable choosing the method and TableRules
 * supplying what differs between tables. A list passes through visibleRows, filterRows, sortRows
 * and pageOf in that order, and only the resulting page is serialized, so filters and sorting work
 * on values before formatting. Updates, removals and reordering act directly on the arrays and row
 * objects that `call.rows` returns. Creating, updating and removing then call the table's `saved`
 * or `removed` rule.
 */
import { ok } from './responses';
import type { Operation, TableRules } from './declare';
import { withTexts } from './display';
import { sendDocument, sendRecord } from './documents';
import { idList } from './lists';
import { filterRows, pageOf, sortRows } from './query';
import { callFrom, callIn, targetStores } from './scope';
import { Refusal, type Call, type Row, type ServiceResponse } from './types';
import { storeUpload } from './uploads';

/** The rows of a list before the query's filters, sorting and paging. */
function visibleRows(name: string, rules: TableRules, call: Call): Row[] {
  const { where, show, expand, under } = rules;
  let rows = call.rows(name);
  if (where) rows = rows.filter((row) => where(row, call));
  // With `under`, the request's id names the parent, so only rows whose `under` column equals it
  // remain.
  if (under && call.id) rows = rows.filter((row) => String(row[under]) === call.id);
  // `expand` can turn one row into several or none, and it takes the place of `show`.
  if (expand) return rows.flatMap((row) => expand(row, call));
  return show ? rows.map((row) => ({ ...row, ...show(row, call) })) : rows;
}

const queryFor = (rules: TableRules, call: Call) =>
  rules.ignore
    ? Object.fromEntries(Object.entries(call.query).filter(([key]) => !rules.ignore!.includes(key)))
    : call.query;

export function selectRows(name: string, rules: TableRules, call: Call): Row[] {
  // Ignored parameters are taken out for both filtering and sorting; listRows still pages by the
  // full query.
  const query = queryFor(rules, call);
  return sortRows(filterRows(visibleRows(name, rules, call), query, rules), query, rules);
}

export const pickFields = (fields: string[], row: Row): Row =>
  Object.fromEntries(Object.entries(row).filter(([name]) => fields.includes(name)));

/** Serializes a row for a response: adds the formatted fields and applies the `fields` allowlist. */
function serialize(row: Row, { statuses, fields }: TableRules, call: Call): Row {
  // The status texts only fill a gap: a `status_desc` already on the row is kept.
  const words = statuses?.[row.status];
  const shown = withTexts(
    words && !row.status_desc ? { ...row, status_desc: call.say(...words) } : row,
    call.language,
  );
  return fields ? pickFields(fields, shown) : shown;
}

export function listRows(name: string, rules: TableRules, asked: Call): ServiceResponse {
  // With `anyStore`, the query's `store_id` can switch the list to another of the user's stores.
  const call = rules.anyStore ? callFrom(asked) : asked;
  const { part, meta } = pageOf(selectRows(name, rules, call), call.query, rules.perPage);
  return ok(
    part.map((row) => serialize(row, rules, call)),
    { meta },
  );
}

export function showRow(row: Row, rules: TableRules, call: Call): Row {
  // `detail` receives the row with the `show` fields already merged, so it can build on them, and
  // its own fields win where names clash.
  const full = { ...row, ...rules.show?.(row, call) };
  return serialize({ ...full, ...rules.detail?.(full, call) }, rules, call);
}

function pickRow(name: string, rules: TableRules, call: Call): Row {
  const key = rules.key ?? 'id';
  // Both sides are compared as strings, because `call.id` is a string while the stored key may be
  // a number.
  const row = call.rows(name).find((candidate) => String(candidate[key]) === call.id);
  if (!row) throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
  return row;
}

/**
 * Strips the id and the control fields, so sending id 7 with an update does not renumber the row.
 */
const plainFields = ({ id: _id, _method, to_store_id: _to, to_allstore_id: _all, ...fields }: Row): Row =>
  fields;

/** Creates the row in every target store and responds with the first. */
function createRow(name: string, rules: TableRules, call: Call): ServiceResponse {
  if (!Object.keys(call.body).length)
    throw new Refusal(422, call.say('Data tidak lengkap', 'Nothing was sent'));
  const made = targetStores(call).map((store) => {
    // Another store needs its own context, so that `read` and `saved` work with that store's rows
    // and settings.
    const there = store === call.store ? call : callIn(store, call);
    // A new object for each store keeps fields that a `read` rule sets on its argument out of the
    // next store's row.
    const fields = plainFields(call.body);
    const stamp = { created_time: call.db.now(), modified_time: call.db.now() };
    const row = call.db.insert(name, { ...stamp, ...(rules.read?.(fields, there) ?? fields) }, store);
    rules.saved?.(row, there);
    return row;
  });
  return ok(showRow(made[0]!, rules, call));
}

/** A body of the form `{pk, name, value}` updates a single field. */
const oneField = (body: Row): Row =>
  'pk' in body && 'value' in body && body.name ? { [body.name]: body.value } : body;

function updateRow(name: string, rules: TableRules, call: Call): ServiceResponse {
  const row = pickRow(name, rules, call);
  const fields = plainFields(oneField(call.body));
  // The assignment below changes the stored row itself, so its old values are copied first for
  // `read` and `saved`. The copy is shallow: nested objects are still shared with the row.
  const before = { ...row };
  // The last source wins, so `modified_time` is the current time even if the body sent another.
  Object.assign(row, rules.read ? rules.read(fields, call, before) : fields, {
    modified_time: call.db.now(),
  });
  rules.saved?.(row, call, before);
  return ok(showRow(row, rules, call));
}

function removeRows(name: string, rules: TableRules, call: Call): ServiceResponse {
  // Matches names such as `id`, `ids` or `customer_ids`. This field is used only if the call has
  // no id and the body is not a filled array.
  const named = Object.entries(call.body).find(([key]) => /(^|_)ids?$/.test(key))?.[1];
  const ids = call.id ? [call.id] : idList(call.list.length ? call.list : named);
  const rows = call.rows(name);
  const gone = rows.filter((row) => ids.includes(String(row[rules.key ?? 'id'])));
  // Unknown ids are skipped as long as at least one row matches; only a request that matches
  // nothing is refused.
  if (!gone.length) throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
  // The loop runs over the separate array `gone`, so splicing `rows` cannot make it skip an entry.
  for (const row of gone) {
    rows.splice(rows.indexOf(row), 1);
    rules.removed?.(row, call);
  }
  return ok({});
}

type Place = { id: number | string; children?: Place[] };

/** `sorted_ids` lists all rows in their new order, with children nested under their parents. */
function sortTable(name: string, rules: TableRules, call: Call): ServiceResponse {
  const wanted = call.body.sorted_ids ?? call.body.sorted ?? call.list;
  // The order may arrive as an array, as JSON text or as comma-separated ids.
  const places: Place[] = typeof wanted === 'string' ? parseList(wanted) : (wanted ?? []);
  const rows = call.rows(name);
  const ranks = new Map<string, number>();
  // Ranks places depth first, so children directly follow their parent: [{id: 3, children: [{id:
  // 5}]}, {id: 2}] gives rows 3, 5 and 2 the ranks 0, 1 and 2. The nesting also sets `parent_id`,
  // which is null at the top level.
  const walk = (list: Place[], parent: unknown) => {
    for (const place of list) {
      const entry = typeof place === 'object' ? place : { id: place };
      ranks.set(String(entry.id), ranks.size);
      const row = rows.find((candidate) => String(candidate.id) === String(entry.id));
      if (row && 'parent_id' in row) row.parent_id = parent;
      if (entry.children) walk(entry.children, row?.id ?? null);
    }
  };
  walk(places, null);
  // Rows that were not listed share a rank one past the last, so they go to the end and, as the
  // sort is stable, keep their order there.
  rows.sort((a, b) => (ranks.get(String(a.id)) ?? ranks.size) - (ranks.get(String(b.id)) ?? ranks.size));
  rows.forEach((row, index) => {
    if ('view_order' in row) row.view_order = index + 1;
  });
  return ok(visibleRows(name, rules, call).map((row) => serialize(row, rules, call)));
}

function parseList(text: string): Place[] {
  try {
    return JSON.parse(text);
  } catch {
    // Text such as "5,6" is not valid JSON, so parsing throws and the result is [{id: "5"}, {id:
    // "6"}].
    return idList(text).map((id) => ({ id }));
  }
}

const wantsFile = ({ method, query }: Call) => method === 'GET' && /^(xlsx|pdf)$/.test(query.type ?? '');

export function runTable(operation: Operation, name: string, rules: TableRules, call: Call): ServiceResponse {
  // With `under`, the id belongs to the parent, so reading one means listing its rows. This check
  // comes before the file checks so that a file request for a parent exports its list.
  if (operation === 'one' && rules.under) return runTable('list', name, rules, call);
  if (operation === 'list' && wantsFile(call)) return runTable('document', name, rules, call);
  if (operation === 'one' && wantsFile(call))
    return sendRecord(showRow(pickRow(name, rules, call), rules, call), call);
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
      const file = storeUpload(call);
      return ok(rules.uploaded ? rules.uploaded(file, call) : [file]);
    }
    case 'document':
      // Leaves out pageOf, so the export receives all matching rows and not just one page.
      return sendDocument(selectRows(name, rules, call), rules, call);
  }
}
