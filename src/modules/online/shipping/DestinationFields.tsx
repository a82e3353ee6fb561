import { GET_CITY_ACTION, type CityRecord } from '@/actions/ServiceFacade';
import { LookupField, RegionFields, type Region } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { isAbroad: boolean; region: Region; onChange: (region: Region) => void };

/** Where a rate holds: in a country, or in a province and, if wanted, only one of its cities. */
export function DestinationFields({ isAbroad, region, onChange }: Props) {
  if (isAbroad) return <RegionFields region={region} onChange={onChange} levels={['country']} />;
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
          const cities = await GET_CITY_ACTION({
            per_page: 500,
            sort_column: 'id',
            sort_type: 'desc',
            search_column: 'state_id',
            search_operator: '=',
            search_text: province?.id,
          });
          return { ...cities, data: [{ id: '', city: language.allCity }, ...cities.data] };
        }}
        textOf={(one) => one.city}
        onChange={({ id, value }) => onChange({ province, city: id === '' ? undefined : { id, value } })}
      />
    </>
  );
}
