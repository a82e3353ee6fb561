import type { Id } from '@/state/records';
import { sameId } from '@/utils/values';

/** A selected country, province, city or district; `value` is its name. */
export type Place = { id: Id; value: string };

export const REGION_LEVELS = ['country', 'province', 'city', 'district'] as const;
export type RegionLevel = (typeof REGION_LEVELS)[number];

export type Region = { [Level in RegionLevel]?: Place };

export const INDONESIA: Place = { id: 'ID', value: 'Indonesia' };

/** Most lookups know the provinces, cities and districts of Indonesia only. */
export const levelsOf = ({ country }: Region, wanted: readonly RegionLevel[] = REGION_LEVELS) =>
  wanted.filter((level) => level === 'country' || !country?.id || country.id === INDONESIA.id);

/** Sets one level and clears those below it. Selecting the same place again changes nothing. */
export function choosePlace(region: Region, level: RegionLevel, place: Place): Region {
  if (sameId(region[level]?.id, place.id)) return region;
  const above = REGION_LEVELS.slice(0, REGION_LEVELS.indexOf(level)).map((name) => [name, region[name]]);
  return { ...Object.fromEntries(above), [level]: place };
}

/** Whether `next` only fills levels that were empty, so that the rest of the address is still valid. */
export const isRefinement = (region: Region, next: Region) =>
  REGION_LEVELS.every((level) => !region[level] || sameId(region[level].id, next[level]?.id));

type RegionRecord = {
  country_id?: Id | null;
  country_name?: string | null;
  state_id?: Id | null;
  state_name?: string | null;
  city_id?: Id | null;
  city_name?: string | null;
  subdistrict_id?: Id | null;
  subdistrict_name?: string | null;
};

const placeOf = (id?: Id | null, name?: string | null) => (id ? { id, value: name ?? '' } : undefined);

export const regionOf = (record: RegionRecord): Region => ({
  country: placeOf(record.country_id, record.country_name),
  province: placeOf(record.state_id, record.state_name),
  city: placeOf(record.city_id, record.city_name),
  district: placeOf(record.subdistrict_id, record.subdistrict_name),
});

/** The request fields, with an empty string for an unselected level. */
export const regionIds = ({ country, province, city, district }: Region) => ({
  country_id: country?.id ?? '',
  state_id: province?.id ?? '',
  city_id: city?.id ?? '',
  subdistrict_id: district?.id ?? '',
});
