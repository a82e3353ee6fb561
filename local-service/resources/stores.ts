import { ok, refuse } from '../engine/responses';
import { settings, special, table, view } from '../engine/declare';
import { withTexts } from '../engine/display';
import { filterRows, pageOf, sortRows } from '../engine/query';
import { mine } from '../engine/scope';
import { Refusal, type Call, type Row, type ServiceResponse } from '../engine/types';
import { OWN_ORIGIN } from '../engine/uploads';
import { setUpNewStore } from '../seed/newStore';
import { ROLE_NAMES } from '../seed/stores';

function asMember(call: Call, store: Row): Row | undefined {
  const entry = call.db
    .rows('membership')
    .find((row) => row.user_id === call.user.id && row.store_id === store.id);
  return (
    entry && {
      ...store,
      // The user's entry in the store; the store itself is named by `store_id`.
      id: entry.id,
      role_id: entry.role_id,
      // The store list is requested without a language.
      role_name: ROLE_NAMES[entry.role_id]?.[1],
      is_owner: entry.role_id === 'OW' ? 1 : 0,
    }
  );
}

const myStores = (call: Call): Row[] => call.db.rows('store').flatMap((store) => asMember(call, store) ?? []);

function listStores(call: Call): ServiceResponse {
  const rules = { search: ['name', 'url_id'] };
  const { set: _set, ...query } = call.query;
  const { part, meta } = pageOf(sortRows(filterRows(myStores(call), query, rules), query), query);
  return ok(part, { meta });
}

function readStore(call: Call): ServiceResponse {
  const store = call.db.find('store', call.id);
  const entry = store && asMember(call, store);
  return entry ? ok(entry) : refuse(404, call.say('Toko tidak ditemukan', 'Store not found'));
}

const slug = (text: string) =>
  text
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-')
    .replace(/^-|-$/g, '');

function createStore(call: Call): ServiceResponse {
  if (!call.user.id) throw new Refusal(401, 'Unauthenticated.');
  const { name_toko, url_id, business_type_id, city_id, pos_resto_mode, service_type_id } = call.body;
  const taken = (candidate: string) => call.db.rows('store').some((row) => row.url_id === candidate);
  const wanted = slug(url_id ?? name_toko ?? 'toko');
  if (url_id && taken(wanted)) return refuse(422, call.say('URL sudah dipakai', 'This URL is taken'));
  let free = wanted;
  for (let number = 2; taken(free); number++) free = `${wanted}-${number}`;
  const store = call.db.insert('store', {
    url_id: free,
    name: name_toko,
    logo: `${OWN_ORIGIN}/pictures/logo/${free}.svg?name=${encodeURIComponent(name_toko ?? '')}`,
    business_type_id: Number(business_type_id) || 1,
    city_name: call.db.find('city', city_id)?.city,
    pos_resto_mode: Number(pos_resto_mode) || 0,
    is_store_active: 1,
    is_pos: 1,
    is_onlineshop: Number(service_type_id) === 5 ? 1 : 0,
    is_franchisor: 0,
    franchisor_reference_id: null,
    with_lpoint: 0,
    currency_id: 'IDR',
    currency_name: 'Rupiah Indonesia',
    created_time: call.db.now(),
  });
  store.store_id = store.id;
  setUpNewStore(call.db, store, call.user);
  return ok(asMember(call, store));
}

function checkUrl(call: Call): ServiceResponse {
  const wanted = slug(call.query.url_id ?? '');
  const urls = call.db.rows('store').map((row) => row.url_id);
  if (wanted && !urls.includes(wanted)) return ok({ url_id: wanted });
  const url_suggestion = [`${wanted}-1`, `${wanted}-id`, `toko-${wanted}`].filter(
    (url) => !urls.includes(url),
  );
  return refuse(422, call.say('URL sudah dipakai', 'This URL is taken'), { url_suggestion });
}

const INFO =
  'name logo is_company business_type_id business_type_name phone_1 phone_2 phone_3 email address country_id country_name state_id state_name city_id city_name subdistrict_id subdistrict_name postal_code location_lat location_lon website_published link_facebook csi_status timezone'.split(
    ' ',
  );

const nameOf = (call: Call, table: string, id: unknown) =>
  call.db.find(table, (id as string) ?? '')?.name ?? null;

/** Updates the denormalized copies: the names of looked-up ids, and the fields in the store list. */
function keepStore(changed: Row, call: Call) {
  const record = call.settings;
  const names: [string, string, string][] = [
    ['business_type_id', 'business_type_name', 'businesstype'],
    ['country_id', 'country_name', 'country'],
    ['state_id', 'state_name', 'state'],
    ['city_id', 'city_name', 'city'],
    ['subdistrict_id', 'subdistrict_name', 'district'],
  ];
  for (const [id, name, table] of names) if (id in changed) record[name] = nameOf(call, table, changed[id]);
  for (const place of ['location_lat', 'location_lon'])
    if (place in changed) record[place] = String(changed[place] || '0.0000');
  call.store.name = record.name;
  call.store.logo = record.logo;
}

const showInfo = (record: Row, call: Call): Row => {
  const parts = [
    record.name,
    record.email,
    record.phone_1,
    record.address,
    record.city_id,
    record.postal_code,
    record.logo,
  ];
  return {
    ...record,
    id: call.store.id,
    store_id: call.store.id,
    subdistricts: call.db.rows('district').filter((row) => row.city_id === Number(record.city_id)),
    completed_data: { total_data: parts.length, total_data_filled: parts.filter(Boolean).length },
  };
};

const branchStore = (call: Call, branch: Row) => {
  const store = call.db.get('store', branch.id);
  return { name: store.name, logo: store.logo, url_id: store.url_id };
};

const named = { fields: ['id', 'name'] };

export const stores = [
  special('GET /store', listStores),
  special('GET /store/{id}', readStore),
  special('POST /newstore', createStore),
  special('POST /register-create-store', createStore),
  special('GET /storebyurl', checkUrl),
  settings('/generalsetting', INFO, { saved: keepStore, show: showInfo, pictures: { uploadlogo: 'logo' } }),

  table('/storebranches', { search: ['name'], show: (row, call) => branchStore(call, row) }),
  special('POST /storebranches/store', (call) => {
    const { branch_id, centralized_crm = 0, centralized_product_price = 0 } = call.body;
    const { id } = call.db.get('store', branch_id);
    return ok(
      call.db.insert('storebranches', { id, centralized_crm, centralized_product_price }, call.store),
    );
  }),
  special('GET /storebranches/gettoko', (call) => {
    const taken = call.rows('storebranches').map((row) => row.id);
    const free = mine(call).filter((store) => store.id !== call.store.id && !taken.includes(store.id));
    const { active: _active, ...query } = call.query;
    const { part, meta } = pageOf(
      sortRows(filterRows(free, query, { search: ['name', 'url_id'] }), query),
      query,
    );
    return ok(
      part.map((row) => withTexts(row, call.language)),
      { meta },
    );
  }),

  table('/businesstype'),
  view('/getcountry', 'country', named),
  view('/getstate', 'state', named),
  view('/getcity', 'city', { search: ['city'], fields: ['id', 'city', 'state_id'] }),
  view('/shippingcountry', 'country', named),
  view('/state', 'state', named),
  view('/shippingcity', 'city', { search: ['city'], ignore: ['is_use_franchisor'], fields: ['id', 'city'] }),
  view('/shippingcitysubdistrict', 'district', { fields: ['id', 'name', 'city_id'] }),
];
