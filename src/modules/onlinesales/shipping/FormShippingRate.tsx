import { Text } from 'react-native';
import { ADD_SHIPPING_RATE_ACTION } from '@/actions/ServiceFacade';
import { FormScreen, Input, Pair, useDraft, useParams, type Region } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { DestinationFields } from './DestinationFields';
import { destinationOf, isAbroad, rateKindOf } from './rates';

const EMPTY = {
  region: {} as Region,
  postalCode: '',
  tariff: 0,
  weight_from: 0,
  weight_to: 0,
  etd_days: 0,
};

export function FormShippingRate() {
  const courier = useParams('SHIPPING_NAVIGATOR', 'ADD_SHIPPING_RATE_SCREEN');
  const kind = rateKindOf(courier);
  const { values, set, text } = useDraft(EMPTY);

  function save() {
    const { region, postalCode, ...figures } = values;
    const body = {
      courier_id: courier.courier_id,
      unit_weight: 'kg',
      ...figures,
      international: isAbroad(courier),
      ...destinationOf(kind, region, postalCode),
    };
    return ADD_SHIPPING_RATE_ACTION(body, courier.postalcode);
  }

  return (
    <FormScreen onSave={save}>
      {kind === 'postal' ? (
        <Input title={language.postalCode} keyboardType="numeric" {...text('postalCode')} />
      ) : (
        <DestinationFields
          isAbroad={kind === 'international'}
          region={values.region}
          onChange={(region) => set({ region })}
        />
      )}
      <Text role="heading" style={TextStyles.bold1}>
        {language.weight}
      </Text>
      <Pair>
        <Input decimal title={language.from} rightPlaceholder="Kg" {...text('weight_from')} />
        <Input decimal title={language.to} rightPlaceholder="Kg" {...text('weight_to')} />
      </Pair>
      <Input decimal currency title={language.rate} {...text('tariff')} />
      <Input
        number
        title={language.couriers.estimate}
        rightPlaceholder={language.day}
        {...text('etd_days')}
      />
    </FormScreen>
  );
}
