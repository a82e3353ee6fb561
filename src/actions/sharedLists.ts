import type { Endpoint, ListQuery } from '@/services/endpoint';
import { byBodyStatus, byStatus, readList, type Prepared } from '@/services/factories';
import type { RequestResult } from '@/services/http';
import type { Id } from '@/state/records';

export const builderAdded = { done: 'modMobileStore.successAdd' } as const;
export const builderUpdated = { done: 'modMobileStore.successUpdate' } as const;
export const builderDeleted = { done: 'modMobileStore.successDelete' } as const;

export const ALL_ROWS: ListQuery = { per_page: 1000, page: 1 };
const NEWEST: ListQuery = { ...ALL_ROWS, sort_column: 'id', sort_type: 'desc' };

/** For endpoints that may refuse with HTTP 200 and an `error` field. */
export const failsOnError = {
  judge: (response: RequestResult) => byStatus(response) && !response.data.error,
};

/** An upload succeeds only if the response includes the stored file. */
export const needsStoredFile = {
  judge: (response: RequestResult) =>
    byBodyStatus(response) && Array.isArray(response.data.data) && response.data.data.length > 0,
};

/** Makes the read of one of the builder's lists, which come whole. */
export function builderList<Row>(endpoint: Endpoint, query = NEWEST) {
  const read = readList<Row>(endpoint, { name: endpoint });
  return (more?: ListQuery) => read({ ...query, ...more });
}

/** A new order by drag and drop. */
export type Sorting<More = object> = Prepared<{ sorted_ids: { id?: Id }[] } & More>;
