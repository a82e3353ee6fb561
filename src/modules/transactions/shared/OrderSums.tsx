import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { DecimalValue } from '@/actions/ServiceFacade';
import { Sum } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, SPACE, TextStyles } from '@/theme';
import { readNumber, toMoney } from '@/utils';
import { inCurrency } from '../amounts';
import { shownAmount } from './shownAmount';

type Props = {
  order: { currency_id?: string; ftotal_amount?: string };
  subtotal?: DecimalValue;
  onEditDiscount?: () => void;
  /** The rows between the discount and the total, such as shipping. */
  children?: ReactNode;
};

/** The totals of a sales order or a purchase. The service doesn't send what lies between them. */
export const OrderSums = ({ order, subtotal, onEditDiscount, children }: Props) => (
  <View style={styles.sums}>
    <Sum label={language.subtotal} value={inCurrency(order, toMoney(subtotal))} />
    {onEditDiscount && <Sum label={language.discount} onEdit={onEditDiscount} editLabel="discount" />}
    {children}
    <Sum
      isTotal
      label={language.total}
      hint={shownAmount(order.ftotal_amount) === readNumber(subtotal) ? null : language.salesOrder.totalAfter}
      value={inCurrency(order, order.ftotal_amount)}
    />
  </View>
);

export const NoOrderLines = () => (
  <Text style={[TextStyles.regular14GreyDark, styles.none]}>{language.modGlobal.noProductsFound}</Text>
);

const styles = StyleSheet.create({
  none: { paddingVertical: SPACE.l, textAlign: 'center' },
  sums: { paddingVertical: SPACE.s, borderTopWidth: 1, borderTopColor: GRAY3 },
});
