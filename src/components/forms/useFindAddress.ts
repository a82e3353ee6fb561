import { useEffect, useRef } from 'react';
import { GET_GEO_ACTION } from '@/actions/integrations';
import type { MapPoint } from '@/platform/ui/mapTypes';
import { readAll } from '@/services/factories';
import { loading } from '@/state/overlays';
import { withCleanup } from '@/utils/withCleanup';
import { DEFAULT_PLACES, type PlaceLookups } from './places';
import { choosePlace, INDONESIA, isRefinement, regionIds, type Region } from './region';

/** The reverse geocoding result; absent fields keep the form's values. */
type FoundAddress = { address?: string; postal_code?: string | null; region: Region };

type Options = {
  places?: PlaceLookups;
  /** When the old city and district are cleared within the same province: if it lists no such city, or always. */
  clearsCity?: 'ifUnlisted' | 'always';
};

const isSameName = (one?: string, other?: string) => one?.toLowerCase() === other?.toLowerCase();
const keyOf = (region: Region) => Object.values(regionIds(region)).join();

async function geocode({ latitude, longitude }: MapPoint) {
  const { status, data } = await GET_GEO_ACTION({ lat: latitude, lon: longitude });
  if (!status) return undefined;
  const street = data?.results?.findLast(({ types }) => types.includes('route'));
  const part = (type: string) => street?.address_components.find(({ types }) => types.includes(type));
  const country = part('country');
  return {
    address: street?.formatted_address ?? '',
    postalCode: part('postal_code')?.long_name,
    country: country && { id: country.short_name, value: country.long_name },
    province: part('administrative_area_level_1')?.long_name,
    city: part('administrative_area_level_2')?.long_name,
  };
}

/**
 * Fills a form from a point on the map, under the loading overlay. `onFound` gets address, postal code and country as
 * soon as the point is geocoded, then province and city as their lists arrive, unless a reload of the form's record has
 * changed its region meanwhile.
 */
export function useFindAddress(region: Region, onFound: (found: FoundAddress) => void, options?: Options) {
  const form = useRef({ region, onFound });
  useEffect(() => {
    form.current = { region, onFound };
  });
  const latestPoint = useRef<MapPoint>(undefined);
  const places = options?.places ?? DEFAULT_PLACES;

  async function findAddress(point: MapPoint) {
    latestPoint.current = point;
    const provinces = readAll(places.province(INDONESIA.id));
    const found = await geocode(point);
    if (!found || latestPoint.current !== point) return;

    const before = form.current.region;
    const inCountry = found.country
      ? choosePlace({ ...before, country: before.country ?? INDONESIA }, 'country', found.country)
      : before;
    // An old postal code belongs to the old region.
    const changeOf = (next: Region) => ({
      region: next,
      ...(!found.postalCode && !isRefinement(before, next) && { postal_code: null }),
    });
    form.current.onFound({
      address: found.address,
      ...(found.postalCode && { postal_code: found.postalCode }),
      ...changeOf(inCountry),
    });
    if (found.country?.id !== INDONESIA.id) return;
    // Until its city is known, the new address would be saved with the old one, or with none.
    loading.show();

    // The form may not have rendered the previous step yet, so any region of this lookup counts as untouched.
    const untouched = [keyOf(before), keyOf(inCountry)];
    function setRegion(next: Region) {
      if (latestPoint.current !== point || !untouched.includes(keyOf(form.current.region))) return;
      untouched.push(keyOf(next));
      form.current.onFound(changeOf(next));
    }

    // The map spells many places otherwise than the lists, so a name that isn't listed says nothing.
    const province = (await provinces).data.find(({ name }) => isSameName(name, found.province));
    if (!province) return;
    const inProvince = choosePlace(inCountry, 'province', { id: province.id, value: province.name });
    setRegion(inProvince);

    const cities = await readAll(places.city(province.id));
    if (!cities.status) return;
    const city = cities.data.find((place) => isSameName(place.city, found.city));
    const isCleared = options?.clearsCity === 'always' || (options?.clearsCity && !city);
    const kept = isCleared ? { country: inProvince.country, province: inProvince.province } : inProvince;
    setRegion(city ? choosePlace(kept, 'city', { id: city.id, value: city.city }) : kept);
  }
  return (point: MapPoint) => withCleanup(() => findAddress(point), loading.hide);
}
