import { useState, type ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_TAXES_ACTION, UPDATE_TAXES_ACTION, type TaxRecord } from '@/actions/ServiceFacade';
import {
  Icon,
  Input,
  Page,
  Section,
  SwitchLabel,
  useOnce,
  useRecord,
  useSavedSettings,
} from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';
import { GRAY_DARK, GRAY3, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';

type Switches = [
  name: Exclude<keyof TaxRecord, 'tax_name' | 'tax_percent' | 'service_charge_percent'>,
  label: TextKey,
][];

const TAX: Switches = [
  ['price_tax_included', 'tax_product_price'],
  ['shipping_taxable', 'tax_delivery'],
  ['pos_take_away_no_tax', 'tax_takeaway'],
  ['pos_tax_before_discount', 'tax_before_discount'],
  ['tax_optional', 'tax_app'],
];
const SERVICE_CHARGE: Switches = [
  ['pos_take_away_with_service_charge', 'service_charges_takeaway'],
  ['service_charge_optional', 'service_charges_app'],
  ['service_charge_non_taxable', 'service_charges_tax'],
  ['price_service_charge_included', 'service_charges_product_price'],
];
const FOOD_DELIVERY: Switches = [
  ['pos_food_delivery_with_service_charge', 'food_delivery_service_charges'],
  ['pos_food_delivery_with_tax', 'food_delivery_tax'],
  ['pos_food_delivery_with_rounding', 'food_delivery_rounding'],
];

/** What the store adds to its prices. Changes that follow each other closely are saved together. */
export function TaxFees() {
  const record = useRecord<TaxRecord>(() => GET_TAXES_ACTION());
  const [refresh, isRefreshing] = useOnce(record.reload);
  const { values, set, flag } = useSavedSettings(record.data, save, { delay: 1000 });

  async function save(tax: TaxRecord) {
    const result = await UPDATE_TAXES_ACTION(bodyOf(tax));
    if (result.status) void record.reload();
    return result;
  }

  const switches = (group: Switches) =>
    group.map(([name, label]) => <SwitchLabel key={name} label={textOf(label)} {...flag(name)} />);

  return (
    <Page record={record} isRefreshing={isRefreshing} onRefresh={refresh}>
      <Section title={language.tax}>
        <View style={styles.fields}>
          <SavedField
            title={language.taxName}
            desc={language.tax_ex}
            value={values.tax_name}
            onSave={(tax_name) => set({ tax_name: String(tax_name) })}
          />
          <SavedField
            isPercent
            title={language.taxPercent}
            value={values.tax_percent}
            onSave={(tax_percent) => set({ tax_percent })}
          />
        </View>
        {switches(TAX)}
      </Section>
      <Section title={language.serviceCharges}>
        <View style={styles.fields}>
          <SavedField
            isPercent
            title={language.serviceCharges}
            desc={language.service_charges_ex}
            value={values.service_charge_percent}
            onSave={(service_charge_percent) => set({ service_charge_percent })}
          />
        </View>
        {switches(SERVICE_CHARGE)}
        <Text role="heading" style={[TextStyles.bold1, styles.heading]}>
          {language.foodDelivery}
        </Text>
        {switches(FOOD_DELIVERY)}
      </Section>
    </Page>
  );
}

/** The service takes the settings as a whole. */
const bodyOf = ({ tax_name, tax_percent, service_charge_percent, ...flags }: TaxRecord) =>
  ({
    tax_name,
    tax_percent,
    service_charge_percent,
    ...Object.fromEntries(
      [...TAX, ...SERVICE_CHARGE, ...FOOD_DELIVERY].map(([name]) => [name, isOn(flags[name]) ? 1 : 0]),
    ),
  }) as TaxRecord;

type FieldProps = Pick<ComponentProps<typeof Input>, 'title' | 'desc'> & {
  value?: string | number;
  isPercent?: true;
  onSave: (value: string | number) => void;
};

/** Half a number must not be saved, so it counts once the user leaves the field. */
function SavedField({ value, isPercent, onSave, ...look }: FieldProps) {
  const [typed, setTyped] = useState<string | number>();
  const field = {
    ...look,
    value: typed ?? value ?? '',
    onChangeText: setTyped,
    onEndEditing: () => {
      if (typed !== undefined) onSave(typed);
      setTyped(undefined);
    },
  };
  if (!isPercent) return <Input {...field} />;
  return <Input decimal {...field} renderRightComponent={() => percent} />;
}

const percent = <Icon name="percent" source="fa5" size={12} color={GRAY_DARK} />;

const styles = StyleSheet.create({
  fields: { gap: 14, paddingBottom: SPACE.s },
  heading: { marginTop: SPACE.s, paddingVertical: SPACE.m, borderTopWidth: 1, borderTopColor: GRAY3 },
});
