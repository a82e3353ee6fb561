import { GET_STORE_INFO_ACTION, UPDATE_INFO_STORE_ACTION } from '@/actions/ServiceFacade';
import {
  Fact,
  FormSection,
  Input,
  Loading,
  MainButton,
  MapField,
  ONLINE_STORE_PLACES,
  pointAt,
  EmptyOrError,
  RegionFields,
  regionIds,
  regionOf,
  Section,
  useDraft,
  useFindAddress,
  useReduxRecord,
  useSingleFlight,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { MapPoint } from '@/platform/ui/mapTypes';
import { useAppSelector } from '@/state/hooks';

export function StoreAddress({ isLocked }: { isLocked: boolean }) {
  const info = useAppSelector((state) => state.auth.infoStore);
  const { phase, reload } = useReduxRecord(info, GET_STORE_INFO_ACTION);
  const draft = useDraft({
    address: info.address ?? '',
    postal_code: info.postal_code ?? null,
    region: regionOf(info),
    point: pointAt(info.location_lat, info.location_lon),
  });
  const { address, postal_code, region, point } = draft.values;

  const [save, isSaving] = useSingleFlight(async () => {
    const { status } = await UPDATE_INFO_STORE_ACTION({
      name: info.name,
      email: info.email,
      address,
      ...regionIds(region),
      postal_code,
      location_lat: point?.latitude ?? '',
      location_lon: point?.longitude ?? '',
    });
    if (status) draft.reset();
  });

  const findAddress = useFindAddress(region, draft.set, { places: ONLINE_STORE_PLACES, clearCity: 'always' });
  async function moveTo(next: MapPoint) {
    draft.set({ point: next });
    await findAddress(next);
  }

  if (phase === 'loading') return <Loading />;
  if (phase === 'failed') return <EmptyOrError text={language.loadFailed} onRetry={() => void reload()} />;
  if (isLocked)
    return (
      <Section title={language.ordering.storeAddress}>
        <Fact label={language.address} value={address || '-'} />
      </Section>
    );
  return (
    <FormSection title={language.ordering.storeAddress}>
      <MapField point={point} onChange={moveTo} />
      <Input title={language.address} multiline {...draft.text('address')} />
      <RegionFields
        places={ONLINE_STORE_PLACES}
        region={region}
        onChange={(next) => draft.set({ region: next, postal_code: null })}
      />
      <Input title={language.postalCode} keyboardType="numeric" {...draft.text('postal_code')} />
      <MainButton title={language.save} disabled={!draft.isChanged || isSaving} onPress={() => void save()} />
    </FormSection>
  );
}
