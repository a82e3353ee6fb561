import { groupBy } from './lists';
import { Refusal, type Call, type Id, type Row } from './types';

const known = new WeakMap<Call, Map<string, Map<unknown, Row[]>>>();

/** The rows of a table by one of its columns, gathered once for each request. */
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

/** A row that must be there. */
export function need(call: Call, table: string, id: Id | null | undefined): Row {
  const row = call.db.find(table, id ?? '', call.store);
  if (!row) throw new Refusal(404, call.say('Data tidak ditemukan', 'Record not found'));
  return row;
}

/** The rules of a list with two levels: the top rows, each with its children. */
export const twoLevels = (table: string) => ({
  /** A search also finds a child whose parent it misses. */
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
