import {
  choosePlace,
  FormScreen,
  INDONESIA,
  Input,
  InputList,
  InputPhone,
  RegionFields,
  regionIds,
  regionOf,
  useDraft,
  useParams,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { differsFromRecord } from './differs';
import { saveShipping } from './shipping';

export function ChangeShippingDestination() {
  const order = useParams('TRANSACTION_NAVIGATOR', 'CHANGE_SHIPPING_DESTINATION_SCREEN');
  const countries = order.country?.length
    ? order.country.map(({ id, name }) => ({ id, value: name }))
    : [INDONESIA];
  const draft = useDraft({
    shipping_to: order.shipping_to ?? '',
    shipping_address: order.shipping_address ?? '',
    region: regionOf({
      country_id: order.shipping_country_id || INDONESIA.id,
      state_id: order.shipping_state_id,
      city_id: order.shipping_city_id,
      subdistrict_id: order.shipping_subdistrict_id,
    }),
    shipping_postal_code: order.shipping_postal_code ?? '',
    shipping_phone: order.shipping_phone ?? '',
  });
  const { region, ...texts } = draft.values;
  const { region: moved, ...typed } = draft.changes;
  const place = regionIds(region);
  const places = {
    shipping_country_id: place.country_id,
    shipping_state_id: place.state_id,
    shipping_city_id: place.city_id,
    shipping_subdistrict_id: place.subdistrict_id,
  };
  const changes = { ...typed, ...((moved || !order.shipping_country_id) && places) };
  const save = () => saveShipping(order, changes);
  return (
    <FormScreen onSave={differsFromRecord(order, { ...texts, ...places }) ? save : undefined}>
      <Input title={language.name} {...draft.text('shipping_to')} />
      <Input title={language.address} multiline {...draft.text('shipping_address')} />
      <InputList
        title={language.country}
        data={countries}
        value={region.country}
        onChange={(country) => draft.set({ region: choosePlace(region, 'country', country) })}
      />
      <RegionFields
        levels={['province', 'city', 'district']}
        region={region}
        provinces={order.states}
        onChange={(next) => draft.set({ region: next })}
      />
      <Input
        title={language.postalCode}
        placeholder="######"
        keyboardType="numeric"
        maxLength={6}
        {...draft.text('shipping_postal_code')}
      />
      <InputPhone title={language.phoneNumber} {...draft.text('shipping_phone')} />
    </FormScreen>
  );
}
