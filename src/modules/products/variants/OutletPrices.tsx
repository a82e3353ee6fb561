import { StyleSheet, Text, View } from 'react-native';
import type { PriceLevel } from '../shared/outletPrices';
import { Icon, Input, Pair, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLACK, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';

type Props = {
  bind: (level: PriceLevel) => { value?: number; onChangeText: (price: number) => void };
  isExplained: boolean;
  onExplain: () => void;
};

export function OutletPrices({ bind, isExplained, onExplain }: Props) {
  const { modProduct } = language;
  const price = (title: string, level: PriceLevel) => (
    <Input decimal currency title={title} {...bind(level)} />
  );
  return (
    <View style={styles.group}>
      <View style={styles.head}>
        <Text style={TextStyles.semiBold}>{modProduct.sellingPriceOutlet}</Text>
        <Icon name="info" color={PRIMARY_COLOR} label="more" onPress={onExplain} container={styles.info} />
        {isExplained && (
          <Touch onPress={onExplain} style={styles.bubble}>
            <Text style={TextStyles.regularSmallWhite}>{modProduct.descOutletVariantF}</Text>
          </Touch>
        )}
      </View>
      <Pair>
        {price(modProduct.levelOne, 1)}
        {price(modProduct.levelTwo, 2)}
      </Pair>
      <Pair>
        {price(modProduct.levelThree, 3)}
        {price(modProduct.levelFour, 4)}
      </Pair>
      {price(modProduct.levelFive, 5)}
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: SPACE.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs, zIndex: 1 },
  info: { width: 32, height: 32 },
  bubble: {
    position: 'absolute',
    top: 34,
    left: 0,
    maxWidth: 280,
    padding: SPACE.m,
    borderRadius: 8,
    backgroundColor: BLACK,
  },
});
