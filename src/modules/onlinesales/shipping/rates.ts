import {
  GET_SHIPPING_DOMESTICS_ACTION,
  GET_SHIPPING_INTERNATIONALS_ACTION,
  GET_SHIPPING_POSTALCODE_ACTION,
  GET_SHIPPING_RATE_COURIER_ACTION,
  type ShippingCourierRecord,
  type ShippingRateRecord,
} from '@/actions/ServiceFacade';
import type { Region, SortOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import { readPart } from '@/services/factories';
import { isOn, sameId, toFlag } from '@/utils';

/** The kind of destination that a courier's rates are keyed by. */
export type RateKind = 'postal' | 'domestic' | 'international';

type Courier = Pick<ShippingCourierRecord, 'international'> & { postalcode?: boolean };
export type RatedCourier = Courier & Pick<ShippingCourierRecord, 'courier_id' | 'name'>;

export const rateKindOf = ({ postalcode, international }: Courier): RateKind =>
  postalcode ? 'postal' : isOn(international) ? 'international' : 'domestic';

export const isAbroad = ({ international }: Courier) => toFlag(international);

/** Reads a courier again from the list that shows it. */
export const readCourier = ({ courier_id, postalcode, ...courier }: RatedCourier) =>
  readPart<ShippingCourierRecord[], ShippingCourierRecord>(
    postalcode
      ? GET_SHIPPING_POSTALCODE_ACTION()
      : isAbroad(courier)
        ? GET_SHIPPING_INTERNATIONALS_ACTION()
        : GET_SHIPPING_DOMESTICS_ACTION(),
    (couriers) => couriers.find((one) => sameId(one.courier_id, courier_id)),
  );

export const readRates = ({ courier_id, postalcode, ...courier }: RatedCourier, query: ListQuery) =>
  postalcode
    ? GET_SHIPPING_RATE_COURIER_ACTION(query, courier_id)
    : GET_SHIPPING_RATE_COURIER_ACTION({ ...query, international: isAbroad(courier), courier_id });

const sorts = {
  postal: { postal_code: 'postalCode', tariff: 'rate' },
  domestic: { state_name: 'province', city_name: 'city', city_district: 'district', tariff: 'rate' },
  international: { country_name: 'country', tariff: 'rate', weight_to: 'weight', etd_days: 'duration' },
} as const;

export const sortsOf = (kind: RateKind): SortOption[] =>
  Object.entries(sorts[kind]).map(([value, key]) => ({ value, name: language[key] }));

/** Title and subtitle for a rate's destination. */
export function destinationLabels(rate: ShippingRateRecord, kind: RateKind) {
  if (kind === 'postal') return { title: rate.postal_code ?? '' };
  if (kind === 'international') return { title: rate.country_name ?? '' };
  const city = [rate.city_name, rate.city_district].filter(Boolean).join(', ');
  return { title: rate.state_name ?? '', subtitle: rate.city_id ? city : language.allCity };
}

/** Destination fields of a new rate's request; without a city it covers the whole province. */
export const destinationOf = (kind: RateKind, { country, province, city }: Region, postalCode: string) =>
  ({
    postal: { postal_codes: postalCode },
    domestic: { shipping_state_id: province?.id, shipping_cities: city?.id },
    international: { shipping_countries: country?.id },
  })[kind];

export const changeOf = (
  { tariff, region: { country, province, city } }: { tariff: number; region: Region },
  rate: ShippingRateRecord,
) => ({
  international: rate.country_id ? 1 : 0,
  tariff,
  ...(rate.country_id && { shipping_country_id: country?.id }),
  // Null clears the city, so that the rate covers the whole province.
  ...(rate.state_id && { state_id: province?.id, shipping_city_id: city?.id ?? null }),
});
