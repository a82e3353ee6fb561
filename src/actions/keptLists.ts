import type { Endpoint, ListQuery } from '@/services/endpoint';
import type { RequestResult } from '@/services/http';
import { byStatus, load, write, type ErrorRecord } from '@/services/makers';
import type { Id } from '@/state/records';

export const added = { done: 'modMobileStore.successAdd' } as const;
export const changed = { done: 'modMobileStore.successUpdate' } as const;
export const deleted = { done: 'modMobileStore.successDelete' } as const;

/** The lists of the builder come whole. */
export const WHOLE: ListQuery = { per_page: 1000, page: 1 };
const NEWEST: ListQuery = { ...WHOLE, sort_column: 'id', sort_type: 'desc' };

/** The service has no list to show once the last record is gone. */
const orNone = (answer: RequestResult) =>
  byStatus(answer) || Number((answer.data.error as ErrorRecord | undefined)?.status_code) === 404;

export const mayBeEmpty = { judge: orNone };

/** A list that all screens of the builder share. */
export const keptList = <Row extends Record<string, unknown>>(
  endpoint: Endpoint,
  set: Parameters<typeof load<Row[]>>[1],
  query = NEWEST,
) => load<Row[]>(endpoint, set, { query, judge: orNone, ifMissing: [] });

/** Makes a record, or changes the one with that id; its list follows. */
export function keeping<Sent extends Record<string, unknown>>(
  create: Endpoint,
  update: Endpoint,
  after: () => unknown,
) {
  const make = write<unknown, Sent>('POST', create, { name: create, after, ...added });
  const change = write<unknown, Sent>('PUT', update, { name: update, after, ...changed });
  return (body: Sent, id?: Id) => (id === undefined ? make(body) : change(body, id));
}
