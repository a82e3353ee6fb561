import { load, read, readList, readOne } from '@/services/factories';
import type { ContactPerson, Flag, Id } from '@/state/records';
import { setContactPerson } from '@/state/setters';

/** A country, a province or a district. */
export type RegionRecord = { id: Id; name: string };
export type CityRecord = { id: Id; city: string; state_id?: Id };
export type BusinessType = { id: Id; name: string; resto_mode?: Flag };
type MeasurementUnit = { id: Id; name: string };
type OnlineCurrency = { currency_id: string; currency_name: string };
/** The record, or the reason for a rejection. */
type Found<Record> = Record & { error?: string; message?: string };

export const GET_COUNTRY_ACTION = readList<RegionRecord>('COUNTRY');
export const GET_PROVINCE_ACTION = readList<RegionRecord>('PROVINCE');
export const GET_CITY_ACTION = readList<CityRecord>('CITY');
export const GET_DISTRICT_ACTION = readList<RegionRecord>('DISTRICT');
export const GET_SHIPPING_CITY_ACTION = readList<CityRecord>('SHIPPING_CITY');

export const GET_ONLINE_CURRENCIES_ACTION = readList<OnlineCurrency>('/currency');
export const GET_MEASUREMENT_UNIT_ACTION = readList<MeasurementUnit>('MEASUREMENT_UNIT');
export const GET_MEASUREMENT_UNIT_CONVERSION_ACTION = readList<MeasurementUnit>(
  'MEASUREMENT_UNIT_CONVERSION',
);

const readBusinessTypes = readList<BusinessType>('BUSINESS_TYPE', { fail: 'toast' });
export const GET_BUSINESS_TYPE_ACTION = () => readBusinessTypes({ per_page: 1000 });

export const GET_CONTACT_PERSON_ACTION = load<ContactPerson[]>('CONTACT_PERSON', setContactPerson, {
  fail: 'nowhere',
  ifMissing: [],
});

const tellWhy = { fail: 'nowhere', refused: (body: { error?: unknown }) => body.error as object } as const;
export const GET_REFERRAL_ACTION = readOne<Found<{ id?: Id; name?: string; code?: string }>>(
  'REFERRAL',
  tellWhy,
);
/** Checks that a new store's URL id is available. */
export const CHECK_STORE_URL_ACTION = read<Found<{ url_id?: string; url_suggestion?: string[] | null }>>(
  'CHECK_URL_STORE',
  { ...tellWhy, ifMissing: {} },
);

export const GET_LAST_CUSTOMER_NO_ACTION = read<Record<string, unknown>>('LAST_CUSTOMER_NO', {
  ifMissing: {},
});
