import { useState, type ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_TAXES_ACTION, UPDATE_TAXES_ACTION, type TaxSetting } from '@/actions/ServiceFacade';
import {
  Icon,
  Input,
  Page,
  Section,
  SwitchList,
  useOnce,
  useRecord,
  useSavedSettings,
  type SwitchRow,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK, GRAY3, SPACE, TextStyles } from '@/theme';
import { toFlag } from '@/utils';

type Switches = SwitchRow<Exclude<keyof TaxSetting, 'tax_name' | 'tax_percent' | 'service_charge_percent'>>[];

const TAX: Switches = [
  { field: 'price_tax_included', label: 'tax_product_price' },
  { field: 'shipping_taxable', label: 'tax_delivery' },
  { field: 'pos_take_away_no_tax', label: 'tax_takeaway' },
  { field: 'pos_tax_before_discount', label: 'tax_before_discount' },
  { field: 'tax_optional', label: 'tax_app' },
];
const SERVICE_CHARGE: Switches = [
  { field: 'pos_take_away_with_service_charge', label: 'service_charges_takeaway' },
  { field: 'service_charge_optional', label: 'service_charges_app' },
  { field: 'service_charge_non_taxable', label: 'service_charges_tax' },
  { field: 'price_service_charge_included', label: 'service_charges_product_price' },
];
const FOOD_DELIVERY: Switches = [
  { field: 'pos_food_delivery_with_service_charge', label: 'food_delivery_service_charges' },
  { field: 'pos_food_delivery_with_tax', label: 'food_delivery_tax' },
  { field: 'pos_food_delivery_with_rounding', label: 'food_delivery_rounding' },
];

/** What the store adds to its prices. Changes that follow each other closely are saved together. */
export function TaxFees() {
  const record = useRecord<TaxSetting>(() => GET_TAXES_ACTION());
  const [refresh, isRefreshing] = useOnce(record.reload);
  const { values, set, flush, flag } = useSavedSettings(record.data, save, { delay: 1000 });

  async function save(tax: TaxSetting) {
    const result = await UPDATE_TAXES_ACTION(bodyOf(tax));
    if (result.status) void record.refresh();
    return result;
  }

  return (
    <Page record={record} isRefreshing={isRefreshing} onRefresh={refresh}>
      <Section title={language.tax}>
        <View style={styles.fields}>
          <SavedField
            title={language.taxName}
            desc={language.tax_ex}
            value={values.tax_name ?? ''}
            onSave={(tax_name) => set({ tax_name: String(tax_name) })}
            onConfirm={flush}
          />
          <SavedField
            isPercent
            title={language.taxPercent}
            value={values.tax_percent}
            onSave={(tax_percent) => set({ tax_percent })}
            onConfirm={flush}
          />
        </View>
        <SwitchList rows={TAX} flag={flag} />
      </Section>
      <Section title={language.serviceCharges}>
        <View style={styles.fields}>
          <SavedField
            isPercent
            title={language.serviceCharges}
            desc={language.service_charges_ex}
            value={values.service_charge_percent}
            onSave={(service_charge_percent) => set({ service_charge_percent })}
            onConfirm={flush}
          />
        </View>
        <SwitchList rows={SERVICE_CHARGE} flag={flag} />
        <Text role="heading" style={[TextStyles.bold1, styles.heading]}>
          {language.foodDelivery}
        </Text>
        <SwitchList rows={FOOD_DELIVERY} flag={flag} />
      </Section>
    </Page>
  );
}

/** The service takes the settings as a whole. */
const bodyOf = ({ tax_name, tax_percent, service_charge_percent, ...flags }: TaxSetting) =>
  ({
    tax_name,
    tax_percent,
    service_charge_percent,
    ...Object.fromEntries(
      [...TAX, ...SERVICE_CHARGE, ...FOOD_DELIVERY].map(({ field }) => [field, toFlag(flags[field])]),
    ),
  }) as TaxSetting;

type FieldProps = Pick<ComponentProps<typeof Input>, 'title' | 'desc'> & {
  value?: string | number;
  isPercent?: true;
  onSave: (value: string | number) => void;
  /** The return key does not wait for further changes. */
  onConfirm: () => void;
};

/** Half a number must not be saved, so it counts once the user leaves the field. */
function SavedField({ value, isPercent, onSave, onConfirm, ...look }: FieldProps) {
  const [typed, setTyped] = useState<string | number>();
  function hand() {
    if (typed !== undefined) onSave(typed);
    setTyped(undefined);
  }
  const field = {
    ...look,
    value: typed ?? value ?? '',
    onChangeText: setTyped,
    onEndEditing: hand,
    onSubmit: () => {
      hand();
      onConfirm();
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
