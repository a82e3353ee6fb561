import { StyleSheet, Text, View } from 'react-native';
import {
  GET_SHIPPING_DOMESTIC_DETAIL,
  UPDATE_SHIPPING_ATTRIBUTE_ACTION,
  UPDATE_SHIPPING_SERVICE_DOMESTIC_ACTION,
  type ShippingCourierRecord,
} from '@/actions/ServiceFacade';
import {
  FormScreen,
  FormSection,
  ImageFallback,
  Input,
  InputList,
  SwitchLabel,
  useDraft,
  useMay,
  useParams,
  useRecord,
  type Draft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { update } from '@/services/update';
import type { Id } from '@/state/records';
import { SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { DeleteCourier } from './DeleteCourier';
import { isAbroad, readCourier } from './rates';

const valuesOf = (courier: ShippingCourierRecord) => ({
  additional_fee: courier.additional_fee ?? 0,
  service_types: courier.service_types,
  courier_service_id: (courier.service_selected ?? []).map((one) => one.courier_service_id),
});

type Values = ReturnType<typeof valuesOf>;

export function DetailCourierShipping() {
  const courier = useParams('SHIPPING_NAVIGATOR', 'DETAIL_COURIER_SHIPPING_SCREEN');
  const { courier_id, postalcode } = courier;
  const mayChange = useMay(postalcode ? 'shipping_postal_code' : 'shipping_general_Info')('update');
  const detail = useRecord(() => GET_SHIPPING_DOMESTIC_DETAIL(courier_id));
  const hasSwitches = String(courier.auto) === '0';
  // Falls back to the list row if the detail fails to load; that is enough for editing.
  const { service: offered, service_types } = (!hasSwitches && detail.data) || courier;
  const service = offered ?? [];
  const draft = useDraft(valuesOf({ ...courier, service_types }));

  const stored = { read: (_id: Id) => readCourier(courier), values: valuesOf };
  const saveServices = update(UPDATE_SHIPPING_SERVICE_DOMESTIC_ACTION, {
    ...stored,
    body: ({ courier_service_id }) => ({ courier_service_id }),
  });
  const saveAttributes = update(UPDATE_SHIPPING_ATTRIBUTE_ACTION, {
    ...stored,
    body: ({ additional_fee, service_types: chosen }) => ({
      additional_fee,
      international: isAbroad(courier),
      service_types: service.find(({ type }) => type === chosen)?.type,
    }),
  });

  return (
    <FormScreen
      record={detail.phase === 'loading' ? detail : undefined}
      onSave={() => (hasSwitches ? saveServices : saveAttributes)(draft, courier_id)}
      isLocked={!mayChange}
    >
      <View style={styles.head}>
        <ImageFallback
          uri={hasSwitches ? courier.image_url : courier.photo_xs}
          resizeMode="contain"
          disabled
          style={styles.logo}
        />
        <Text role="heading" style={[TextStyles.bold2, styles.name]}>
          {courier.name}
        </Text>
      </View>
      {hasSwitches ? (
        <Services draft={draft} all={service} isLocked={!mayChange} />
      ) : (
        <>
          {service.length > 0 && (
            <InputList
              title={language.serviceTypes}
              placeholder={language.chooseOne}
              disabled={!mayChange}
              data={service.map(({ name, type }) => ({ id: type, value: name }))}
              value={{ id: draft.values.service_types ?? '' }}
              onChange={({ id }) => draft.set({ service_types: id })}
            />
          )}
          <Input
            decimal
            currency
            title={language.additionalCost}
            readOnly={!mayChange}
            {...draft.text('additional_fee')}
          />
        </>
      )}
      {mayChange && <DeleteCourier courier={courier} />}
    </FormScreen>
  );
}

type ServicesProps = {
  draft: Draft<Values>;
  all: NonNullable<ShippingCourierRecord['service']>;
  isLocked: boolean;
};

const Services = ({ draft, all, isLocked }: ServicesProps) => (
  <FormSection title={language.selectServiceTypes}>
    {all.map(({ id, name, type }) => {
      const { courier_service_id: chosen } = draft.values;
      return (
        <SwitchLabel
          key={id}
          label={`${name} - ${type}`}
          disabled={isLocked}
          value={chosen.some((one) => sameId(one, id))}
          onSwitch={(on) =>
            draft.set({
              courier_service_id: on ? [...chosen, id] : chosen.filter((one) => !sameId(one, id)),
            })
          }
        />
      );
    })}
  </FormSection>
);

const styles = StyleSheet.create({
  head: { alignItems: 'center', gap: SPACE.s, paddingVertical: SPACE.s },
  logo: { width: 88, height: 88, borderRadius: 44 },
  name: { textAlign: 'center' },
});
