import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ProductListVariant, ProductListItem } from '@/actions/ServiceFacade';
import { Icon, ImageFallback, Touch } from '@/components/SharedComponents';
import { counted } from '@/languages';
import type { Id } from '@/state/records';
import { GRAY1, GRAY3, SPACE, TextStyles, WHITE, WHITE1 } from '@/theme';
import { sameId } from '@/utils';

type Props = { product: ProductListItem; children: (variant: ProductListVariant) => ReactNode };

export function VariantList({ product, children }: Props) {
  const [opened, setOpened] = useState<Id>();
  const isOpen = sameId(opened, product.id);
  const { variants = [] } = product;
  return (
    <>
      <Touch
        aria-expanded={isOpen}
        pressedOpacity={0.7}
        onPress={() => setOpened(isOpen ? undefined : product.id)}
        style={[styles.bar, isOpen && styles.open]}
      >
        {variants.length > 0 && <ImageFallback uri={product.photo_md} disabled style={styles.disc} />}
        {variants.length > 1 && (
          <View style={[styles.disc, styles.others]}>
            <Text style={TextStyles.regularTinyGrayDark}>+{variants.length - 1}</Text>
          </View>
        )}
        <Text style={[TextStyles.smallSemiBold, styles.count]}>{counted(variants.length, 'variant')}</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} container={styles.caret} />
      </Touch>
      {isOpen && (
        <View style={styles.rows}>
          {variants.map((variant, index) => (
            <View key={`${variant.name} ${index}`} style={[styles.row, index > 0 && styles.divided]}>
              {children(variant)}
            </View>
          ))}
        </View>
      )}
    </>
  );
}

type RowProps = {
  name: string;
  code?: string | null;
  stock: ReactNode;
  price: string | undefined;
  /** Shown below the price, in grey. */
  second?: string;
};

export const VariantRow = ({ name, code, stock, price, second }: RowProps) => (
  <>
    <View style={styles.texts}>
      <Text numberOfLines={1} style={TextStyles.regular}>
        {name}
      </Text>
      {code ? <Text style={TextStyles.regularSmallGrey}>{code}</Text> : null}
    </View>
    {stock}
    <View style={styles.prices}>
      <Text style={TextStyles.semiBold}>{price}</Text>
      {second === undefined ? null : <Text style={TextStyles.regularSmallGrey}>{second}</Text>}
    </View>
  </>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY1,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
  },
  open: { backgroundColor: WHITE1, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  disc: { width: 30, height: 30, borderRadius: 15 },
  others: {
    marginLeft: -15,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: WHITE,
    backgroundColor: GRAY3,
  },
  count: { flex: 1, marginLeft: SPACE.s },
  caret: { width: 36, marginRight: -SPACE.s },
  rows: { paddingHorizontal: SPACE.m },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: SPACE.s, paddingVertical: SPACE.xs },
  divided: { borderTopWidth: 1, borderTopColor: GRAY1 },
  texts: { flex: 1 },
  prices: { minWidth: 64, alignItems: 'flex-end' },
});
