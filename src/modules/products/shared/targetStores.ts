import type { Id, StoreRecord } from '@/state/records';

/** The request fields that say which stores a save applies to. */
export type StoreScope = { to_allstore_id: 0 | 1; to_store_id: Id };

const idsOf = (stores: readonly StoreRecord[]) => stores.map(({ store_id }) => store_id).join(',');

/** Picking no store means all of them, just as picking each one does. `offered` leaves out stores of `all`. */
export function targetStores(
  picked: readonly StoreRecord[],
  offered: readonly StoreRecord[],
  all: readonly StoreRecord[],
  current: StoreRecord,
) {
  const storeIds = idsOf(picked.length > 0 ? picked : offered);
  const isAll = storeIds !== '' && (picked.length === 0 || picked.length === offered.length);
  const scope: StoreScope =
    isAll && offered.length === all.length
      ? { to_allstore_id: 1, to_store_id: current.store_id }
      : { to_allstore_id: 0, to_store_id: storeIds };
  return {
    scope,
    /** For requests without `to_allstore_id`, or with a fixed one. */
    storeIds,
  };
}
