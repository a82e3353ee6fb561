import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { DecimalValue } from '@/actions/ServiceFacade';
import { Sum } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, SPACE, TextStyles } from '@/theme';
import { toMoney } from '@/utils';
import { inCurrency } from '../amounts';

type Props = {
  order: { currency_id?: string; fdiscount_amount?: string; ftotal_amount?: string };
  subtotal?: DecimalValue;
  discountHint?: string;
  onEditDiscount?: () => void;
  /** The rows between the discount and the total, such as tax or shipping. */
  children: ReactNode;
};

/** A row that the service may send no figure for. It is left out then, unless it can be edited. */
export const OptionalSum = ({ value, ...row }: ComponentProps<typeof Sum>) =>
  (value || row.onEdit) && <Sum {...row} value={value || ' '} />;

/** The totals of a sales order or a purchase. */
export const OrderSums = ({ order, subtotal, discountHint, onEditDiscount, children }: Props) => (
  <View style={styles.sums}>
    <Sum label={language.subtotal} value={inCurrency(order, toMoney(subtotal))} />
    <OptionalSum
      label={language.discount}
      hint={discountHint}
      value={inCurrency(order, order.fdiscount_amount)}
      onEdit={onEditDiscount}
      editLabel="discount"
    />
    {children}
    <Sum isTotal label={language.total} value={inCurrency(order, order.ftotal_amount)} />
  </View>
);

export const NoOrderLines = () => (
  <Text style={[TextStyles.regular14GreyDark, styles.none]}>{language.modGlobal.noProductsFound}</Text>
);

const styles = StyleSheet.create({
  none: { paddingVertical: SPACE.l, textAlign: 'center' },
  sums: { paddingVertical: SPACE.s, borderTopWidth: 1, borderTopColor: GRAY3 },
});
