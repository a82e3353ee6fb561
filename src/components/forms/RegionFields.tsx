import type { CityRecord, RegionRecord } from '@/actions/lookups';
import { language } from '@/languages';
import { LookupField } from './LookupField';
import { DEFAULT_PLACES, type PlaceLookups } from './places';
import { choosePlace, INDONESIA, REGION_LEVELS, levelsOf, type Region, type RegionLevel } from './region';

type Props = {
  region: Region;
  /** Gets the new region, without the places that lay in the old one; a postal code goes with them. */
  onChange: (region: Region) => void;
  /** How far down the address goes; to the district unless told otherwise. */
  levels?: readonly RegionLevel[];
  /** Marked as one that has to be chosen. */
  starred?: RegionLevel;
  places?: PlaceLookups;
  /** Offered until the provinces are loaded, and when that fails. */
  provinces?: RegionRecord[] | null;
};

/** Country, province, city and district: each offers what lies in the one above. */
export function RegionFields({ levels = REGION_LEVELS, places = DEFAULT_PLACES, ...field }: Props) {
  const shown = places.isWorldwide ? levels : levelsOf(field.region, levels);
  return shown.map((level) => <RegionField key={level} level={level} places={places} {...field} />);
}

const placeholders = {
  country: 'chooseCountry',
  province: 'chooseProvince',
  city: 'chooseCity',
  district: 'chooseDistrict',
} as const;

/** Null while the place above is not chosen. */
const parentOf = (level: RegionLevel, { country, province, city }: Region) =>
  ({ country: '', province: (country ?? INDONESIA).id, city: province?.id, district: city?.id })[level] ??
  null;

type FieldProps = Omit<Props, 'levels'> & { level: RegionLevel; places: PlaceLookups };

function RegionField({ level, region, onChange, starred, places, provinces }: FieldProps) {
  const parent = parentOf(level, region);
  return (
    <LookupField<RegionRecord | CityRecord>
      title={level === starred ? `${language[level]} *` : language[level]}
      placeholder={language[placeholders[level]]}
      value={region[level]}
      of={parent}
      fallback={level === 'province' ? provinces : undefined}
      read={() => places[level](parent ?? '')}
      textOf={(place) => ('city' in place ? place.city : place.name)}
      onChange={({ id, value }) => {
        const next = choosePlace(region, level, { id, value });
        if (next !== region) onChange(next);
      }}
    />
  );
}
