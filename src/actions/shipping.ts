/*
 * Binds the courier, rate and free-shipping requests of a store to endpoint keys, with the record
 * and body types they carry. Most actions are direct results of the factories in
 * `services/factories`. Couriers priced by postal code use other endpoints, so reading rates,
 * renaming, deleting and saving rates go through small wrappers that choose between two prepared
 * requests. Both requests behind a wrapper carry the wrapper's own name and the same options. The
 * wrappers choose by a postal id or by an `isPostal` flag, so check which one an action expects
 * before calling it.
 */
import type { Ids, ListQuery } from '@/services/endpoint';
import { read, readList, readOne, remove, write, type Prepared } from '@/services/factories';
import type { DecimalValue, Flag, Id } from '@/state/records';

/** A courier's service level, such as next-day delivery. */
type CourierService = { id: Id; name: string; type: string };

/**
 * The domestic, international and postal code lists share this shape, as does the domestic detail.
 * Fields beyond the id and name may be absent, and several may also be null.
 */
export type ShippingCourierRecord = {
  courier_id: Id;
  name: string;
  photo_xs?: string | null;
  image_url?: string | null;
  /** Priced by the store's own rate table. */
  is_custom?: Flag;
  international?: Flag;
  /** 0: services are enabled one by one. Otherwise there is one service type, plus `additional_fee`. */
  auto?: Flag;
  additional_fee?: number | string | null;
  service_types?: string | null;
  service?: CourierService[] | null;
  /**
   * Entries hold only an id, without the name and type found in `service`.
   */
  service_selected?: { courier_service_id: Id }[];
  courier_from?: CourierSource;
};

/** Who books the courier: the merchant, or the pickup partner. */
export type CourierSource = 'zemtak' | 'shipper';

export type ShippingCourierOption = {
  id: Id;
  name: string;
  image_url?: string | null;
  courier_from?: CourierSource;
};

/**
 * The place is given at several levels, and each may be null or absent, so a reader can't count on
 * a country, state or city being there.
 */
export type ShippingRateRecord = {
  id: Id;
  postal_code?: string | null;
  country_id?: Id | null;
  country_name?: string | null;
  state_id?: Id | null;
  state_name?: string | null;
  city_id?: Id | null;
  city_name?: string | null;
  city_district?: string | null;
  tariff: number;
  ftariff?: string;
  weight_from: number;
  weight_to: number;
  unit_weight: string;
  etd_days: number;
};

/**
 * Read and written in the same shape, so an update sends all three values even if just one has
 * changed.
 */
export type FreeShipping = {
  enabled: Flag;
  minimum_amount: number | string;
  max_discount: number | string;
};

/**
 * One courier to add. The ordinary and postal adds send a single one, while the multiple add sends
 * an array of them.
 */
type NewCourier = { courier_id: Id; courier_name: string | null; international: 0 | 1 };

export const GET_SHIPPING_FREE_ACTION = read<FreeShipping>('SHIPPING_FREE');
export const UPDATE_SHIPPING_FREE_ACTION = write<FreeShipping, FreeShipping>('PUT', 'SHIPPING_UPDATE_FREE', {
  done: 'shipping_updated',
});

export const GET_SHIPPING_DOMESTICS_ACTION = readList<ShippingCourierRecord>('SHIPPING_DOMESTIC');
export const GET_SHIPPING_INTERNATIONALS_ACTION = readList<ShippingCourierRecord>('SHIPPING_INTERNATIONAL');
export const GET_SHIPPING_POSTALCODE_ACTION = readList<ShippingCourierRecord>('SHIPPING_POSTALCODE');
export const GET_SHIPPING_DOMESTIC_DETAIL = readOne<ShippingCourierRecord>('SHIPPING_DOMESTIC_DETAIL');

export const GET_SHIPPING_DOMESTIC_COURIERS_ACTION = readList<ShippingCourierOption>(
  'SHIPPING_DOMESTIC_COURIERS',
);
export const GET_SHIPPING_INTERNATIONAL_COURIERS_ACTION = readList<ShippingCourierOption>(
  'SHIPPING_INTERNATIONAL_COURIERS',
);
export const GET_SHIPPING_POSTALCODE_COURIERS_ACTION =
  readList<ShippingCourierOption>('SHIPPING_POSTALCODE_LIST');

/**
 * Also spread into `rateAdded` below, so a change to this message reaches new rates as well as new
 * couriers.
 */
const added = { done: 'courier_added' } as const;
export const ADD_SHIPPING_ACTION = write<unknown, NewCourier>('POST', 'SHIPPING_ADD', added);
export const ADD_SHIPPING_MULTIPLE_ACTION = write<unknown, NewCourier[]>(
  'POST',
  'SHIPPING_ADD_MULTIPLE',
  added,
);
export const ADD_SHIPPING_POSTALCODE_ACTION = write<unknown, NewCourier>(
  'POST',
  'SHIPPING_POSTAL_ADD',
  added,
);

/**
 * Shared by the attribute and service updates here and, through spreading, by the renames and rate
 * updates further down.
 */
const updated = { done: 'shipping_updated' } as const;
/**
 * `international` is required even when the caller wants to change just the fee or the service
 * types.
 */
export const UPDATE_SHIPPING_ATTRIBUTE_ACTION = write<
  unknown,
  { international: 0 | 1; additional_fee?: DecimalValue | null; service_types?: string }
>('PUT', 'SHIPPING_ATTR', updated);
export const UPDATE_SHIPPING_SERVICE_DOMESTIC_ACTION = write<unknown, Prepared<{ courier_service_id: Id[] }>>(
  'POST',
  'SHIPPING_DOMESTIC_SERVICE',
  updated,
);

// Couriers priced by postal code have separate endpoints, and so do their rates.

const name = (action: string) => ({ name: action });

/**
 * Named by hand after the exported wrapper below, because two requests stand behind that one
 * action.
 */
const rates = readList<ShippingRateRecord>(
  'SHIPPING_RATE_BY_COURIER',
  name('GET_SHIPPING_RATE_COURIER_ACTION'),
);
const postalRates = readList<ShippingRateRecord>('SHIPPING_RATE', name('GET_SHIPPING_RATE_COURIER_ACTION'));
/**
 * Only `undefined` selects the ordinary rates. Any other value, even 0, goes to the postal
 * endpoint with that courier's id as the second argument.
 */
export const GET_SHIPPING_RATE_COURIER_ACTION = (query: ListQuery, postalCourier?: Id) =>
  postalCourier === undefined ? rates(query) : postalRates(query, postalCourier);

/**
 * Both rename requests use this one object, so they can't drift apart in message, name or options.
 */
const renames = { ...updated, ...name('UPDATE_SHIPPING_NAME_ACTION'), onlyChanges: true } as const;

type CourierNameBody = { name: string; international?: 0 | 1 };
const rename = write<unknown, CourierNameBody>('PUT', 'SHIPPING_UPDATE_NAME', renames);
const renamePostal = write<unknown, CourierNameBody>('PUT', 'SHIPPING_UPDATE_POSTALCODE_NAME', renames);
/**
 * The courier's id is passed in both cases, so its presence can't tell the two kinds apart and a
 * flag is needed. If the flag is left out, the ordinary endpoint is used.
 */
export const UPDATE_SHIPPING_NAME_ACTION = (body: CourierNameBody, courier: Id, isPostal = false) =>
  (isPostal ? renamePostal : rename)(body, courier);

const removals = name('DELETE_SHIPPING_COURIER_ACTION');
const removeCourier = remove('SHIPPING_DELETE', { done: 'delete_success', ...removals });
const removePostalCourier = remove('SHIPPING_POSTALCODE_DELETE', { done: 'delete_success', ...removals });
/**
 * A postal courier is addressed by its id in addition to the query. Without one, the query alone
 * has to identify the courier to delete.
 */
export const DELETE_SHIPPING_COURIER_ACTION = (query: ListQuery, postalCourier?: Id) =>
  postalCourier ? removePostalCourier(query, postalCourier) : removeCourier(query);

const rateAdded = { ...added, ...name('ADD_SHIPPING_RATE_ACTION') };

/**
 * `courier_id` must be written out by the caller, though its value may be undefined. The place
 * fields at the end are optional, since a rate may be set by postal codes, state, city or country.
 */
type NewRateBody = {
  courier_id: Id | undefined;
  international: number;
  unit_weight: string;
  tariff: DecimalValue;
  weight_from: DecimalValue;
  weight_to: DecimalValue;
  etd_days: DecimalValue;
  postal_codes?: string;
  shipping_state_id?: Id;
  shipping_cities?: Id;
  shipping_countries?: Id;
};
const addRate = write<unknown, NewRateBody>('POST', 'SHIPPING_RATE_ADD', rateAdded);
const addPostalRate = write<unknown, NewRateBody>('POST', 'SHIPPING_POSTALCODE_RATE_ADD', rateAdded);
export const ADD_SHIPPING_RATE_ACTION = (body: NewRateBody, isPostal = false) =>
  (isPostal ? addPostalRate : addRate)(body);

const rateUpdated = { ...updated, ...name('UPDATE_SHIPPING_RATE_ACTION') };

/**
 * The place keys differ from those of `NewRateBody`: `shipping_country_id` here is
 * `shipping_countries` there, and `state_id` is `shipping_state_id`. A body made for adding
 * therefore can't be reused for a change.
 */
export type RateChange = {
  international: number;
  tariff: number;
  shipping_country_id?: Id;
  state_id?: Id;
  shipping_city_id?: Id | null;
};
const updateRate = write<unknown, RateChange>('PUT', 'SHIPPING_RATE_ATTR', rateUpdated);
const updatePostalRate = write<unknown, RateChange>('PUT', 'SHIPPING_POSTALCODE_RATE_ATTR', rateUpdated);
/**
 * `isPostal` comes third, so a postal call without a rate id must pass `undefined` in its place.
 */
export const UPDATE_SHIPPING_RATE_ACTION = (body: Prepared<RateChange>, rate?: Ids, isPostal = false) =>
  (isPostal ? updatePostalRate : updateRate)(body, rate);

const rateRemoved = { done: 'delete_success', ...name('DELETE_SHIPPING_RATE_ACTION') } as const;
const removeRate = remove('SHIPPING_DELETE_RATE', rateRemoved);
const removePostalRate = remove('SHIPPING_DELETE_POSTALCODE_RATE', rateRemoved);
/**
 * Works like the courier removal: a postal rate is sent with its own id, while an ordinary one is
 * identified by the query alone.
 */
export const DELETE_SHIPPING_RATE_ACTION = (query: ListQuery, postalRate?: Id) =>
  postalRate ? removePostalRate(query, postalRate) : removeRate(query);
