import { LIST_FIELDS } from './listFields';

const listsThatWereNull = new WeakSet<object>();

/** Replaces null lists by empty ones, in place and at any depth. Every other null stays, and its type says so. */
export function fillNullLists<Value>(value: Value): Value {
  if (!value || typeof value !== 'object') return value;
  const fields = value as Record<string, unknown>;
  for (const name of Object.keys(fields)) {
    if (fields[name] === null && LIST_FIELDS.has(name)) {
      const empty: unknown[] = [];
      listsThatWereNull.add(empty);
      fields[name] = empty;
    } else {
      fillNullLists(fields[name]);
    }
  }
  return value;
}

/** A `JSON.stringify` replacer: a list that came as null and is sent back untouched goes as null. */
export const restoreNullLists = (_name: string, value: unknown) =>
  Array.isArray(value) && value.length === 0 && listsThatWereNull.has(value) ? null : value;

export type PagingMeta = {
  current_page?: number;
  last_page?: number;
  total?: number;
  ftotal?: string;
  count?: number;
};

const PAGING_NUMBERS = ['current_page', 'last_page', 'total', 'count'] as const;

/** Some endpoints send paging numbers as strings, totals even with thousands separators. */
export function cleanMeta(meta: unknown): PagingMeta {
  const cleaned: Record<string, unknown> = { ...(meta as object | null) };
  for (const name of PAGING_NUMBERS) {
    const digits = String(cleaned[name] ?? '').replace(/\D/g, '');
    if (digits) cleaned[name] = Number(digits);
    else delete cleaned[name];
  }
  return cleaned;
}
