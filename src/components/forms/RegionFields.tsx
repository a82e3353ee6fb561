import { useState } from 'react';
import type { CityRecord, RegionRecord } from '@/actions/lookups';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import { useRecord } from '../hooks/useRecord';
import { InputList } from '../inputs/InputList';
import { readPlaces } from './places';
import { choosePlace, levelsOf, type Region, type RegionLevel } from './region';

type Props = {
  region: Region;
  /** Gets the new region, without the places that lay in the old one; a postal code goes with them. */
  onChange: (region: Region) => void;
  /** How far down the address goes; to the district unless told otherwise. */
  levels?: readonly RegionLevel[];
  /** Which countries are offered. */
  countries?: ListQuery;
};

/** Country, province, city and district: each offers what lies in the one above. */
export function RegionFields({ region, onChange, levels, countries }: Props) {
  return levelsOf(region, levels).map((level) => (
    <RegionField key={level} level={level} region={region} onChange={onChange} countries={countries} />
  ));
}

const fields = {
  country: { placeholder: 'chooseCountry', above: undefined },
  province: { placeholder: 'chooseProvince', above: undefined },
  city: { placeholder: 'chooseCity', above: 'province' },
  district: { placeholder: 'chooseDistrict', above: 'city' },
} as const;

/** From here on a list has a search box. */
const MANY = 10;

function RegionField({ level, region, onChange, countries }: Omit<Props, 'levels'> & { level: RegionLevel }) {
  const { placeholder, above } = fields[level];
  const parent = above ? region[above]?.id : '';
  const places = useRecord<(RegionRecord | CityRecord)[]>(
    async () => {
      if (level === 'country') return readPlaces.country(countries);
      return parent === undefined ? { status: true, data: [] } : readPlaces[level](parent);
    },
    { key: parent },
  );
  const [search, setSearch] = useState('');
  const options = (places.data ?? []).map((place) => ({
    id: place.id,
    value: 'city' in place ? place.city : place.name,
  }));
  const isLoading = places.phase === 'loading';
  const hasFailed = places.phase === 'failed';
  return (
    <InputList
      title={language[level]}
      placeholder={language[placeholder]}
      value={region[level] ?? null}
      data={options.filter(({ value }) => value.toLowerCase().includes(search.toLowerCase()))}
      disabled={parent === undefined}
      search={isLoading || options.length > MANY}
      onSearch={(_submitted, text) => setSearch(text.trim())}
      loading={isLoading}
      errMsg={hasFailed && language.loadFailed}
      onPress={hasFailed ? () => void places.reload() : undefined}
      onChange={(place) => {
        const next = choosePlace(region, level, place);
        if (next !== region) onChange(next);
      }}
    />
  );
}
