import type { CityRecord } from '@/actions/ServiceFacade';
import { DEFAULT_PLACES, LookupField, RegionFields, type Region } from '@/components/SharedComponents';
import { language } from '@/languages';

type Props = { isAbroad: boolean; region: Region; onChange: (region: Region) => void };

/** A rate's destination: a country, or a province with an optional city. */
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
        parent={province?.id ?? null}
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
