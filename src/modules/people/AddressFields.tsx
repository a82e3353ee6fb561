import {
  Input,
  isRefinement,
  MapField,
  RegionFields,
  useFindAddress,
  type Region,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { MapPoint } from '@/platform/ui/mapTypes';

type Address = {
  address: string;
  region: Region;
  /** Null while the chosen region's postal code is unknown. */
  postal_code: string | null;
};

type Props = {
  values: Address;
  onChange: (change: Partial<Address>) => void;
  /** Adds a map for picking the address. */
  map?: { point?: MapPoint; onMove: (point: MapPoint) => void };
  hasDistrict?: boolean;
};

const withinCity = ['country', 'province', 'city'] as const;

export function AddressFields({ values, onChange, map, hasDistrict }: Props) {
  const { address, region, postal_code } = values;
  const findAddress = useFindAddress(region, onChange);

  async function moveTo(point: MapPoint) {
    map?.onMove(point);
    await findAddress(point);
  }

  const levels = hasDistrict ? undefined : withinCity;
  return (
    <>
      {map && <MapField point={map.point} onChange={(point) => void moveTo(point)} />}
      <Input
        title={language.address}
        multiline
        value={address}
        onChangeText={(text) => onChange({ address: text })}
      />
      <RegionFields
        region={region}
        requiredLevel="country"
        onChange={(next) =>
          onChange({ region: next, ...(!isRefinement(region, next) && { postal_code: null }) })
        }
        levels={region.country ? levels : ['country']}
      />
      <Input
        replacesText
        title={language.postalCode}
        keyboardType="numeric"
        value={postal_code}
        onChangeText={(text) => onChange({ postal_code: text })}
      />
    </>
  );
}
