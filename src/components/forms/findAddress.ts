import { GET_GEO_ACTION } from '@/actions/integrations';
import type { MapPoint } from '@/platform/mapShape';
import { DEFAULT_PLACES, type PlaceLookups } from './places';
import { choosePlace, INDONESIA, type Region } from './region';

/** What is found at a point; fields that are absent keep what the form holds. */
export type FoundAddress = { address?: string; postal_code?: string | null; region?: Region };

type Options = {
  places?: PlaceLookups;
  /**
   * When the chosen city and district are cleared although the province stays: whenever the province is found, or
   * only where the city is not. By default they stay until another city is found.
   */
  clearCity?: 'always' | 'ifUnknown';
};

const named = <Item extends object>(items: Item[], nameOf: (item: Item) => string, name?: string) =>
  items.find((item) => nameOf(item).toLowerCase() === name?.toLowerCase());

/** The address at a point of the map, with the places of our own lists that it names. */
export async function findAddress(
  { latitude, longitude }: MapPoint,
  before: Region,
  { places = DEFAULT_PLACES, clearCity }: Options = {},
): Promise<FoundAddress> {
  const provinces = places.province(INDONESIA.id);
  const { status, data } = await GET_GEO_ACTION({ lat: latitude, lon: longitude });
  if (!status) return {};
  const street = data.results?.findLast(({ types }) => types.includes('route'));
  if (!street) return {};
  const part = (type: string) => street.address_components.find(({ types }) => types.includes(type));

  let region = before;
  const country = part('country');
  if (country) {
    region = choosePlace(region, 'country', { id: country.short_name, value: country.long_name });
  }
  if (country?.short_name === INDONESIA.id) {
    const name = part('administrative_area_level_1')?.long_name;
    const province = named((await provinces).data, (place) => place.name, name);
    if (province) {
      region = choosePlace(region, 'province', { id: province.id, value: province.name });
      const cities = await places.city(province.id);
      const city = named(cities.data, (place) => place.city, part('administrative_area_level_2')?.long_name);
      const clears = clearCity === 'always' || (clearCity === 'ifUnknown' && !city);
      if (cities.status && clears) region = { country: region.country, province: region.province };
      if (city) region = choosePlace(region, 'city', { id: city.id, value: city.city });
    }
  }
  const postal_code = part('postal_code')?.long_name;
  return {
    address: street.formatted_address,
    region,
    // The old code belongs to the old place.
    ...((postal_code || region !== before) && { postal_code: postal_code ?? null }),
  };
}
