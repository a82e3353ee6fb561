import { idList } from './lists';
import { Refusal, type Call, type Id, type Row } from './types';

export const mine = (call: Call): Row[] => {
  const entries = call.db.rows('membership').filter((entry) => entry.user_id === call.user.id);
  return call.db.rows('store').filter((store) => entries.some((entry) => entry.store_id === store.id));
};

/** Finds one of the user's stores, or rejects the request with a 403. */
export function ownStore(call: Call, id: Id | undefined): Row {
  const store = mine(call).find((one) => String(one.id) === String(id));
  if (!store)
    throw new Refusal(
      403,
      call.say('Anda tidak punya akses ke toko ini', 'You have no access to this store'),
    );
  return store;
}

/** The stores a save applies to: all of the user's, those of them in `to_store_id`, or else the current one. */
export function targetStores(call: Call): Row[] {
  const { to_allstore_id, to_store_id } = call.body;
  if (Number(to_allstore_id) === 1)
    return [call.store, ...mine(call).filter((store) => store.id !== call.store.id)];
  const named = idList(to_store_id);
  const stores = named.length ? mine(call).filter((store) => named.includes(String(store.id))) : [];
  return stores.length ? stores : [call.store];
}

/** A copy of the request context, scoped to another store. */
export const callIn = (store: Row, call: Call): Call => ({
  ...call,
  store,
  rows: (table) => call.db.rows(table, store),
  settings: call.db.settings(store),
});

/** Scopes the request to the query's `store_id`, if that is one of the user's stores. */
export function callFrom(call: Call): Call {
  const store = mine(call).find(({ id }) => String(id) === call.query.store_id);
  return store ? callIn(store, call) : call;
}
