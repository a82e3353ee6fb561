import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ProductListVariant } from '@/actions/ServiceFacade';
import { ImageFallback, Touch } from '@/components/SharedComponents';
import { GRAY1, GREEN1, SHADOW, SPACE, TextStyles, WHITE } from '@/theme';
import { isOn } from '@/utils';
import { openProduct } from './moves';
import { ProductOptions, type OptionsProps } from './ProductOptions';
import { VariantList } from './VariantList';

export type CardProps = Pick<OptionsProps, 'item'>;

type Props = OptionsProps & {
  stock: ReactNode;
  badge?: string | false;
  /** Shown only for a product without variants. */
  prices: [title: string, price: string | undefined][];
  variant: (variant: ProductListVariant) => ReactNode;
  corner?: ReactNode;
};

export function ProductCard({ stock, badge, prices, variant, corner, ...options }: Props) {
  const { item } = options;
  const hasVariant = isOn(item.has_variant);
  const code = !hasVariant && (item.sku || item.barcode);

  return (
    <View style={styles.card}>
      <Touch aria-label={item.name} pressedOpacity={0.7} onPress={() => openProduct(item)}>
        <View style={styles.head}>
          <ImageFallback uri={item.photo_md} disabled style={styles.picture} />
          <View style={[styles.texts, { marginRight: corner ? 64 : 36 }]}>
            <Text numberOfLines={1} style={TextStyles.semiBold}>
              {item.name}
            </Text>
            {item.alt_name ? (
              <Text numberOfLines={1} style={TextStyles.regularSmallGrey}>
                {item.alt_name}
              </Text>
            ) : null}
            <View style={styles.facts}>
              {code ? (
                <Text numberOfLines={1} style={[TextStyles.regularSmallGreyDark, styles.code]}>
                  {code}
                </Text>
              ) : null}
              {stock}
              {badge && <Text style={[TextStyles.smallSemiBoldGreen, styles.badge]}>{badge}</Text>}
            </View>
          </View>
        </View>
        {!hasVariant && (
          <View style={styles.prices}>
            {prices.map(([title, price], index) => (
              <View key={title} style={[styles.price, index > 0 && styles.divided]}>
                <Text style={TextStyles.regularSmallGreyDark}>{title}</Text>
                <Text style={index ? TextStyles.regular14GreyDark : TextStyles.bold}>{price}</Text>
              </View>
            ))}
          </View>
        )}
      </Touch>
      {hasVariant && <VariantList product={item}>{variant}</VariantList>}
      <View style={styles.corner}>
        {corner}
        <ProductOptions {...options} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginBottom: SPACE.s + 2,
    borderRadius: 10,
    borderWidth: 0.5,
    borderColor: GRAY1,
    backgroundColor: WHITE,
    ...SHADOW.soft,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, padding: SPACE.m },
  picture: { width: 52, height: 52, borderRadius: 8 },
  texts: { flex: 1, gap: 2 },
  facts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: SPACE.s,
    rowGap: SPACE.xs,
    minHeight: 24,
  },
  code: { flexShrink: 1 },
  badge: { paddingHorizontal: 6, paddingVertical: 1, borderWidth: 1, borderRadius: 3, borderColor: GREEN1 },
  prices: { paddingHorizontal: SPACE.m, borderTopWidth: 1, borderTopColor: GRAY1 },
  price: { minHeight: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  divided: { borderTopWidth: 1, borderTopColor: GRAY1 },
  corner: {
    position: 'absolute',
    top: SPACE.xs,
    right: SPACE.xs,
    flexDirection: 'row',
    alignItems: 'center',
  },
});
