import { StyleSheet, Text, View } from 'react-native';
import type { SalesDiscountRecord } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { isAmountDiscount } from '@/utils';

/** A sales discount has no name, so its minimum order and value identify it. */
export function SalesDiscountFacts({ discount }: { discount: SalesDiscountRecord }) {
  const { fmin_order_amount, fdiscount_amount, fdiscount } = discount;
  const fact = (label: string, value?: string) => (
    <View style={styles.fact}>
      <Text style={TextStyles.regularSmallGreyDark}>{label}</Text>
      <Text style={TextStyles.bold}>{value || '-'}</Text>
    </View>
  );
  return (
    <View style={styles.facts}>
      {fact(language.modGlobal.minOrder, fmin_order_amount)}
      {fact(language.modGlobal.discount, isAmountDiscount(discount) ? fdiscount_amount : fdiscount)}
    </View>
  );
}

const styles = StyleSheet.create({
  facts: { flex: 1, flexDirection: 'row', gap: SPACE.m },
  fact: { flex: 1, gap: 2 },
});
