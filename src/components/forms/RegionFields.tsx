import { useState } from 'react';
import {
  GET_CITY_ACTION,
  GET_COUNTRY_ACTION,
  GET_DISTRICT_ACTION,
  GET_PROVINCE_ACTION,
  type CityRecord,
  type RegionRecord,
} from '@/actions/lookups';
import { language } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { Id } from '@/state/records';
import { useRecord } from '../hooks/useRecord';
import { InputList } from '../inputs/InputList';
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
export function RegionFields({ region, onChange, levels, countries = { per_page: 200 } }: Props) {
  return levelsOf(region, levels).map((level) => (
    <RegionField key={level} level={level} region={region} onChange={onChange} countries={countries} />
  ));
}

const fields = {
  country: {
    placeholder: 'chooseCountry',
    above: undefined,
    read: (_above: Id, countries: ListQuery) => GET_COUNTRY_ACTION(countries),
  },
  province: {
    placeholder: 'chooseProvince',
    above: undefined,
    read: () => GET_PROVINCE_ACTION({ per_page: 500, sort_column: 'id', sort_type: 'asc' }),
  },
  city: {
    placeholder: 'chooseCity',
    above: 'province',
    read: (province: Id) =>
      GET_CITY_ACTION({
        per_page: 500,
        sort_column: 'id',
        sort_type: 'desc',
        search_column: 'state_id',
        search_operator: '=',
        search_text: province,
      }),
  },
  district: {
    placeholder: 'chooseDistrict',
    above: 'city',
    read: (city: Id) => GET_DISTRICT_ACTION({ search_column: 'city_id', search_text: city }),
  },
} as const;

/** From here on a list has a search box. */
const MANY = 10;

function RegionField({
  level,
  region,
  onChange,
  countries,
}: Required<Omit<Props, 'levels'>> & { level: RegionLevel }) {
  const { placeholder, above, read } = fields[level];
  const parent = above ? region[above]?.id : '';
  const places = useRecord<(RegionRecord | CityRecord)[]>(
    async () => (parent === undefined ? { status: true, data: [] } : read(parent, countries)),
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
