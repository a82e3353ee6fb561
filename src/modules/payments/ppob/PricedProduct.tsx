import { StyleSheet, Text, View } from 'react-native';
import type { PPOBServiceItem } from '@/actions/ServiceFacade';
import { DashedBorder, Fact, ImageFallback, Shadowed } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY10, SPACE, TextStyles } from '@/theme';
import { toMoney } from '@/utils';
import { pricingOf, type PriceMarkup } from './markup';

type Props = { product: PPOBServiceItem; marking: PriceMarkup };

export function PricedProduct({ product, marking }: Props) {
  const { capitalPrice, markUp, markDown } = language.modMarketplace;
  const { isBelowCost, amount, price } = pricingOf(product, marking);
  return (
    <Shadowed style={styles.card}>
      <View style={styles.head}>
        <ImageFallback uri={product.image} disabled />
        <Text style={[TextStyles.semiBold, styles.name]}>{product.name}</Text>
      </View>
      <Fact label={capitalPrice} value={product.fharga_modal} />
      <Fact label={isBelowCost ? markDown : markUp} value={toMoney(amount, 0)} />
      <DashedBorder length={40} color={GRAY10} height={0.5} />
      <View style={styles.price}>
        <Text style={TextStyles.semiBold}>{language.modGlobal.sellPrice}</Text>
        <Text style={TextStyles.bold1}>{toMoney(price, 0)}</Text>
      </View>
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { paddingHorizontal: SPACE.l, paddingVertical: SPACE.s, borderRadius: 10 },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingVertical: SPACE.s },
  name: { flex: 1 },
  price: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
