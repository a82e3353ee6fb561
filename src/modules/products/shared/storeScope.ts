import type { Id, StoreRecord } from '@/state/records';

/** The request fields that say which stores a save applies to. */
export type StoreScope = { to_allstore_id: 0 | 1; to_store_id: Id };

/** Picking no store means all of them, just as picking each one does. */
export function storeScope(
  picked: readonly StoreRecord[],
  stores: readonly StoreRecord[],
  current: StoreRecord,
): StoreScope {
  const isSome = picked.length > 0 && picked.length < stores.length;
  return {
    to_allstore_id: picked.length === 0 || picked.length === stores.length ? 1 : 0,
    to_store_id: isSome ? picked.map(({ store_id }) => store_id).join(',') : current.store_id,
  };
}
