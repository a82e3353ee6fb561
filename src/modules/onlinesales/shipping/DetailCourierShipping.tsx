import { StyleSheet, Text, View } from 'react-native';
import {
  DELETE_SHIPPING_COURIER_ACTION,
  GET_SHIPPING_DOMESTIC_DETAIL,
  UPDATE_SHIPPING_ATTRIBUTE_ACTION,
  UPDATE_SHIPPING_SERVICE_DOMESTIC_ACTION,
  type ShippingCourierRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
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
import type { Id } from '@/state/records';
import { SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { deleteQuestion, isAbroad } from './rates';

type Values = {
  additional_fee: ShippingCourierRecord['additional_fee'];
  type?: string | null;
  services: Id[];
};

export function DetailCourierShipping() {
  const courier = useParams('SHIPPING_NAVIGATOR', 'DETAIL_COURIER_SHIPPING_SCREEN');
  const { courier_id, postalcode, reload } = courier;
  const mayChange = useMay(postalcode ? 'shipping_postal_code' : 'shipping_general_Info')('update');
  // Postal code couriers have no detail endpoint.
  const detail = useRecord(() => GET_SHIPPING_DOMESTIC_DETAIL(courier_id), { enabled: !postalcode });
  const hasSwitches = String(courier.auto) === '0';
  // Falls back to the list row if the detail fails to load; that is enough for editing.
  const { service: offered, service_types } = (!hasSwitches && detail.data) || courier;
  const service = offered ?? [];
  const draft = useDraft<Values>({
    additional_fee: courier.additional_fee ?? 0,
    type: service_types,
    services: (courier.service_selected ?? []).map((one) => one.courier_service_id),
  });

  function save() {
    const { additional_fee, type, services } = draft.values;
    if (hasSwitches)
      return UPDATE_SHIPPING_SERVICE_DOMESTIC_ACTION({ courier_service_id: services }, courier_id);
    const chosen = service.find((one) => one.type === type);
    return UPDATE_SHIPPING_ATTRIBUTE_ACTION(
      { additional_fee, international: isAbroad(courier), service_types: chosen?.type },
      courier_id,
      Boolean(postalcode),
    );
  }

  return (
    <FormScreen
      record={!postalcode && detail.phase === 'loading' ? detail : undefined}
      onSave={save}
      isLocked={!mayChange}
      reload={reload}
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
              value={{ id: draft.values.type ?? '' }}
              onChange={({ id }) => draft.set({ type: id })}
            />
          )}
          <Input
            decimal
            currency
            title={language.additionalCost}
            readOnly={!mayChange}
            value={draft.values.additional_fee}
            onChangeText={(additional_fee) => draft.set({ additional_fee })}
          />
        </>
      )}
      {mayChange && (
        <DeleteRecord
          question={deleteQuestion(courier)}
          onDelete={() =>
            DELETE_SHIPPING_COURIER_ACTION(
              { courier_id, international: isAbroad(courier) },
              postalcode ? courier_id : undefined,
            )
          }
          reload={reload}
        />
      )}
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
      const { services } = draft.values;
      return (
        <SwitchLabel
          key={id}
          label={`${name} - ${type}`}
          disabled={isLocked}
          value={services.some((one) => sameId(one, id))}
          onSwitch={(on) =>
            draft.set({ services: on ? [...services, id] : services.filter((one) => !sameId(one, id)) })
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
