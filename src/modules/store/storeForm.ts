import { pointAt, regionIds, regionOf, type Place, type Region } from '@/components/SharedComponents';
import type { MapPoint } from '@/platform/ui/mapTypes';
import type { StoreInfo } from '@/state/records';
import { isOn } from '@/utils';

export type StoreForm = {
  name: string;
  is_company: 0 | 1;
  emails: string[];
  business?: Place;
  phone_1: string;
  phone_2: string;
  phone_3: string;
  address: string;
  region: Region;
  /** Null once a change of region has cleared it. */
  postal_code: string | null;
  point?: MapPoint;
};

export const pointOf = ({ location_lat, location_lon }: StoreInfo) => pointAt(location_lat, location_lon);

export const emailsOf = ({ email }: StoreInfo) => (email ? email.split(',') : []);

export const storeFormOf = (info: StoreInfo): StoreForm => ({
  name: info.name ?? '',
  is_company: isOn(info.is_company) ? 1 : 0,
  emails: emailsOf(info),
  business: info.business_type_id
    ? { id: info.business_type_id, value: info.business_type_name ?? '' }
    : undefined,
  phone_1: info.phone_1 ?? '',
  phone_2: info.phone_2 ?? '',
  phone_3: info.phone_3 ?? '',
  address: info.address ?? '',
  region: regionOf(info),
  postal_code: info.postal_code ?? '',
  point: pointOf(info),
});

export function storeBody({ emails, business, region, point, ...rest }: StoreForm) {
  return {
    ...rest,
    email: emails.join(','),
    ...regionIds(region),
    subdistrict_name: region.district?.value ?? '',
    location_lat: point?.latitude ?? '',
    location_lon: point?.longitude ?? '',
    business_type_id: business?.id,
  };
}
