import { StyleSheet, Text, View } from 'react-native';
import { UPDATE_SITE_ACTION, type SiteRecord, type SiteSwitches } from '@/actions/ServiceFacade';
import { FormSection, SavedNumber, SwitchList, type SwitchRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { useSiteSettings, type Card } from './card';

const SWITCHES: SwitchRow<keyof SiteSwitches>[] = [
  { field: 'disable_cart', label: 'shoppingCart', desc: 'shopping_cart_disabled' },
  { field: 'checkout_without_register', label: 'checkoutMethod', desc: 'checkout_without_register' },
  { field: 'inquiry_mode', label: 'checkoutMethod', desc: 'checkout_inquiry' },
  { field: 'drop_ship_enabled', label: 'dropship', desc: 'info_shipping_by_receipent' },
  { field: 'transfer_stock_manual_posting', label: 'transferStock', desc: 'must_proceed_by_receipent' },
  { field: 'allow_qty_decimal', label: 'qtyOrder', desc: 'allow_decimal_quantity' },
];

/** Requests take the switches as booleans, though responses have 1 and 0. */
const write = (switches: SiteRecord) =>
  Object.fromEntries(Object.entries(switches).map(([field, value]) => [field, isOn(value)]));

export function CardSetting({ site }: Card) {
  const { flag } = useSiteSettings(site, write);
  return (
    <FormSection title={language.otherSettings}>
      <SwitchList rows={SWITCHES} flag={flag} />
      <View style={styles.hours}>
        <Text style={TextStyles.semiBold}>{language.orderCancellation}</Text>
        <SavedNumber
          title={language.auto_cancel_order_pending}
          value={site.auto_cancel_order_hour}
          record={site}
          prefixDecimal={0}
          rightPlaceholder={language.hours}
          onSave={(hours) => UPDATE_SITE_ACTION({ auto_cancel_order_hour: hours })}
        />
      </View>
    </FormSection>
  );
}

const styles = StyleSheet.create({ hours: { gap: SPACE.xs } });
