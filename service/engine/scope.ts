import { idList } from './lists';
import { Refusal, type Call, type Id, type Row } from './types';

const mine = (call: Call): Row[] => {
  const entries = call.db.rows('membership').filter((entry) => entry.user_id === call.user.id);
  return call.db.rows('store').filter((store) => entries.some((entry) => entry.store_id === store.id));
};

/** A store that a request names; refused unless the user belongs to it. */
export function ownStore(call: Call, id: Id | undefined): Row {
  const store = mine(call).find((one) => String(one.id) === String(id));
  if (!store)
    throw new Refusal(
      403,
      call.say('Anda tidak punya akses ke toko ini', 'You have no access to this store'),
    );
  return store;
}

/** The stores into which a save goes: all, the named ones, or the selected one; always stores of the user. */
export function targetStores(call: Call): Row[] {
  const { to_allstore_id, to_store_id } = call.body;
  if (Number(to_allstore_id) === 1)
    return [call.store, ...mine(call).filter((store) => store.id !== call.store.id)];
  const named = idList(to_store_id);
  const stores = named.length ? mine(call).filter((store) => named.includes(String(store.id))) : [];
  return stores.length ? stores : [call.store];
}

/** The same request, seen from another store. */
export const callIn = (store: Row, call: Call): Call => ({
  ...call,
  store,
  rows: (table) => call.db.rows(table, store),
  settings: call.db.settings(store),
});

/** The same request, seen from the store of the user that its query names, if any. */
export function callFrom(call: Call): Call {
  const store = mine(call).find(({ id }) => String(id) === call.query.store_id);
  return store ? callIn(store, call) : call;
}
