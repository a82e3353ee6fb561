import { GET_COUNTRY_ACTION, type CityRecord } from '@/actions/ServiceFacade';
import {
  DEFAULT_PLACES,
  InputList,
  LookupField,
  pickFrom,
  RegionFields,
  usePagedList,
  type Region,
} from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { isAbroad: boolean; region: Region; onChange: (region: Region) => void };

/** A rate's destination: a country, or a province with an optional city. */
export function DestinationFields({ isAbroad, region, onChange }: Props) {
  if (isAbroad) return <CountryField region={region} onChange={onChange} />;
  const { province, city } = region;
  return (
    <>
      <RegionFields region={region} onChange={onChange} levels={['province']} />
      <LookupField<CityRecord>
        title={language.city}
        placeholder={language.allCity}
        value={city}
        of={province?.id ?? null}
        read={async () => {
          const cities = await DEFAULT_PLACES.city(province?.id ?? '');
          return { ...cities, data: [{ id: '', city: language.allCity }, ...cities.data] };
        }}
        textOf={(one) => one.city}
        onChange={({ id, value }) => onChange({ province, city: id === '' ? undefined : { id, value } })}
      />
    </>
  );
}

/** Searches on the server, since the countries don't fit on one page. */
function CountryField({ region, onChange }: Omit<Props, 'isAbroad'>) {
  const countries = usePagedList(GET_COUNTRY_ACTION, { query: { per_page: 200 } });
  return (
    <InputList
      {...pickFrom(countries)}
      title={language.country}
      placeholder={language.chooseCountry}
      value={region.country ?? null}
      onChange={({ id, value }) => onChange({ country: { id, value } })}
    />
  );
}
