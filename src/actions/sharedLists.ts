import type { Endpoint, ListQuery } from '@/services/endpoint';
import type { RequestResult } from '@/services/http';
import {
  byBodyStatus,
  byStatus,
  load,
  write,
  type ActionOptions,
  type ErrorRecord,
} from '@/services/factories';
import type { RootState } from '@/state';
import type { Id } from '@/state/records';

export const builderAdded = { done: 'modMobileStore.successAdd' } as const;
export const builderUpdated = { done: 'modMobileStore.successUpdate' } as const;
export const builderDeleted = { done: 'modMobileStore.successDelete' } as const;

/** The builder's lists are not paged. */
export const ALL_ROWS: ListQuery = { per_page: 1000, page: 1 };
const NEWEST: ListQuery = { ...ALL_ROWS, sort_column: 'id', sort_type: 'desc' };

const hasNoError = (response: RequestResult) => byStatus(response) && !response.data.error;

/** For endpoints that may refuse with HTTP 200 and an `error` field. */
export const failsOnError = { judge: hasNoError };

/** The service responds with a 404 error once the last row of a list is gone. */
export const mayBeEmpty = {
  judge: (response: RequestResult) =>
    hasNoError(response) || Number((response.data.error as ErrorRecord | undefined)?.status_code) === 404,
};

/** An upload succeeds only if the response includes the stored file. */
export const needsStoredFile = {
  judge: (response: RequestResult) =>
    byBodyStatus(response) && Array.isArray(response.data.data) && response.data.data.length > 0,
};

type Slice = RootState['mobilestore'];
type ListField = { [Field in keyof Slice]: Slice[Field] extends unknown[] ? Field : never }[keyof Slice];

/** Reads a list into the `mobilestore` slice, where the builder's screens share it. */
export const sharedList = <Row extends Record<string, unknown>>(
  endpoint: Endpoint,
  field: ListField,
  set: Parameters<typeof load<Row[]>>[1],
  query = NEWEST,
) =>
  Object.assign(load<Row[]>(endpoint, set, { query, ...mayBeEmpty, ifMissing: [] }), {
    selectRows: (state: RootState) => state.mobilestore[field] as Row[],
  });

export type SharedListAction<Row extends Record<string, unknown>> = ReturnType<typeof sharedList<Row>>;

/** Creates a record, or updates the one with the given id. */
export function createOrUpdate<Sent extends Record<string, unknown>>(
  create: Endpoint,
  update: Endpoint,
  options: ActionOptions<unknown>,
) {
  const post = write<unknown, Sent>('POST', create, { name: create, ...builderAdded, ...options });
  const put = write<unknown, Sent>('PUT', update, { name: update, ...builderUpdated, ...options });
  return (body: Sent, id?: Id) => (id === undefined ? post(body) : put(body, id));
}
