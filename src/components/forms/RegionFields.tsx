import type { CityRecord, RegionRecord } from '@/actions/lookups';
import { language } from '@/languages';
import { LookupField } from '../pickers/LookupField';
import { DEFAULT_PLACES, type PlaceLookups } from './places';
import {
  choosePlace,
  INDONESIA,
  REGION_LEVELS,
  levelsOf,
  type Place,
  type Region,
  type RegionLevel,
} from './region';

type Props = {
  region: Region;
  /** Receives the new region with the lower levels cleared; the caller should clear its postal code too. */
  onChange: (region: Region) => void;
  /** The levels to show; all by default. */
  levels?: readonly RegionLevel[];
  /** The level to mark as required. */
  requiredLevel?: RegionLevel;
  places?: PlaceLookups;
  /** Offered until the provinces are loaded, and when that fails. */
  provinces?: RegionRecord[] | null;
};

/** Cascading selects for country, province, city and district. */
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

/** Undefined while the level above is empty. */
const parentOf = (level: RegionLevel, { country, province, city }: Region) =>
  ({ country: { id: '' }, province: country ?? INDONESIA, city: province, district: city })[level]?.id;

type FieldProps = Omit<Props, 'levels'> & { level: RegionLevel; places: PlaceLookups };

function RegionField({ level, region, onChange, requiredLevel, places, provinces }: FieldProps) {
  const field = {
    title: level === requiredLevel ? `${language[level]} *` : language[level],
    placeholder: language[placeholders[level]],
    value: region[level] ?? null,
    onChange({ id, value }: Place) {
      const next = choosePlace(region, level, { id, value });
      if (next !== region) onChange(next);
    },
  };
  const parent = parentOf(level, region);
  return (
    <LookupField<RegionRecord | CityRecord>
      {...field}
      parent={parent ?? null}
      fallback={level === 'province' ? provinces : undefined}
      read={() => places[level](parent ?? '')}
      textOf={(place) => ('city' in place ? place.city : place.name)}
    />
  );
}
