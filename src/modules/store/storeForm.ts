import { pointAt, regionIds, regionOf } from '@/components/SharedComponents';
import type { StoreInfo } from '@/state/records';
import { toFlag } from '@/utils';

export const pointOf = ({ location_lat, location_lon }: StoreInfo) => pointAt(location_lat, location_lon);

export const emailsOf = ({ email }: StoreInfo) => (email ? email.split(',') : []);

export const storeFormOf = (info: StoreInfo) => ({
  name: info.name ?? '',
  is_company: toFlag(info.is_company),
  emails: emailsOf(info),
  business: info.business_type_id
    ? { id: info.business_type_id, value: info.business_type_name ?? '' }
    : undefined,
  phone_1: info.phone_1 ?? '',
  phone_2: info.phone_2 ?? '',
  phone_3: info.phone_3 ?? '',
  address: info.address ?? '',
  region: regionOf(info),
  /** Null once a change of region has cleared it. */
  postal_code: (info.postal_code ?? '') as string | null,
  point: pointOf(info),
});

export function storeBody({ emails, business, region, point, ...rest }: ReturnType<typeof storeFormOf>) {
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
