import type { CityRecord, RegionRecord } from '@/actions/lookups';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import { LookupField } from './LookupField';
import { readPlaces } from './places';
import { choosePlace, levelsOf, type Region, type RegionLevel } from './region';

type Props = {
  region: Region;
  /** Gets the new region, without the places that lay in the old one; a postal code goes with them. */
  onChange: (region: Region) => void;
  /** How far down the address goes; to the district unless told otherwise. */
  levels?: readonly RegionLevel[];
  /** Marked as one that has to be chosen. */
  starred?: RegionLevel;
  /** Which countries are offered. */
  countries?: ListQuery;
};

/** Country, province, city and district: each offers what lies in the one above. */
export function RegionFields({ levels, ...field }: Props) {
  return levelsOf(field.region, levels).map((level) => <RegionField key={level} level={level} {...field} />);
}

const fields = {
  country: { placeholder: 'chooseCountry', above: undefined },
  province: { placeholder: 'chooseProvince', above: undefined },
  city: { placeholder: 'chooseCity', above: 'province' },
  district: { placeholder: 'chooseDistrict', above: 'city' },
} as const;

type FieldProps = Omit<Props, 'levels'> & { level: RegionLevel };

function RegionField({ level, region, onChange, starred, countries }: FieldProps) {
  const { placeholder, above } = fields[level];
  const parent = above && (region[above]?.id ?? null);
  return (
    <LookupField<RegionRecord | CityRecord>
      title={level === starred ? `${language[level]} *` : language[level]}
      placeholder={language[placeholder]}
      value={region[level]}
      of={parent}
      read={() => (level === 'country' ? readPlaces.country(countries) : readPlaces[level](parent ?? ''))}
      textOf={(place) => ('city' in place ? place.city : place.name)}
      onChange={({ id, value }) => {
        const next = choosePlace(region, level, { id, value });
        if (next !== region) onChange(next);
      }}
    />
  );
}
