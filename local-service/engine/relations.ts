import { groupBy } from './lists';
import { Refusal, type Call, type Id, type Row } from './types';

const known = new WeakMap<Call, Map<string, Map<unknown, Row[]>>>();

/** A table's rows grouped by a column, cached per request. */
export function grouped(call: Call, table: string, column: string): Map<unknown, Row[]> {
  const all = known.get(call) ?? new Map<string, Map<unknown, Row[]>>();
  known.set(call, all);
  const key = `${table}.${column}`;
  let groups = all.get(key);
  if (!groups) {
    groups = groupBy(call.rows(table), (row) => row[column] as unknown);
    all.set(key, groups);
  }
  return groups;
}

export const byId = (call: Call, table: string, id: Id | null | undefined): Row | undefined =>
  grouped(call, table, 'id').get(Number(id))?.[0] ?? grouped(call, table, 'id').get(id)?.[0];

/** Finds a row by id, or rejects the request with a 404. */
export function findOr404(call: Call, table: string, id: Id | null | undefined): Row {
  const row = call.db.find(table, id ?? '', call.store);
  if (!row) throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
  return row;
}

/** Table rules for a two-level list: top-level rows with their children nested. */
export const twoLevels = (table: string) => ({
  /** A child is listed on its own only in a search that its parent does not match. */
  where: (row: Row, call: Call) => {
    if (!row.parent_id) return true;
    const text = call.query.search?.trim().toLowerCase();
    return Boolean(text) && !byId(call, table, row.parent_id)?.name.toLowerCase().includes(text);
  },
  show: (row: Row, call: Call): Row => {
    const children = grouped(call, table, 'parent_id').get(row.id) ?? [];
    return { with_children: children.length > 0, children };
  },
});
