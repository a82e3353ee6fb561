import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ProductVariantRecord } from '@/actions/ServiceFacade';
import { levelRange } from '../shared/outletPrices';
import {
  CheckBox,
  Fact,
  ImageFallback,
  Pair,
  SavedNumber,
  Shadowed,
  StatusBadge,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { StoreKind } from '@/services/rights';
import { GRAY3, SPACE, TextStyles, WHITE1 } from '@/theme';
import { isOn } from '@/utils';
import { CardMenu } from '../CardMenu';

type Props = {
  variant: ProductVariantRecord;
  kind: StoreKind;
  /** The product's stock is tracked. */
  hasStock: boolean;
  mayChange: boolean;
  isPicked: boolean;
  onPick: () => void;
  menu: ComponentProps<typeof CardMenu>;
  onSave: (
    price: Pick<ProductVariantRecord, 'sell_price' | 'sell_price_pos'>,
  ) => Promise<{ status: boolean }>;
};

/** Prices are saved on blur. */
export function VariantCard({ variant, kind, hasStock, mayChange, isPicked, onPick, menu, onSave }: Props) {
  const price = (name: 'sell_price_pos' | 'sell_price', title: string) => (
    <SavedNumber
      currency
      returnKeyType="done"
      title={title}
      value={variant[name]}
      record={variant}
      readOnly={!mayChange && kind !== 'franchisee'}
      disabled={!mayChange && kind === 'franchisee'}
      onSave={(amount) => onSave({ [name]: amount })}
    />
  );
  const name = variant.name || '-';
  return (
    <Shadowed style={styles.card}>
      <View style={styles.head}>
        <ImageFallback uri={variant.photo_md} style={styles.photo} />
        <View style={styles.texts}>
          <View style={styles.title}>
            <Text style={[TextStyles.semiBold, styles.name, kind === 'plain' && styles.chip]}>{name}</Text>
            {isOn(variant.is_default) && <StatusBadge text={language.default} />}
          </View>
          <Text style={TextStyles.regularSmallGreyDark}>
            {language.sku}: {variant.sku || variant.alt_name || '-'}
          </Text>
          <Text style={TextStyles.regularSmallGreyDark}>
            {language.stock}: {hasStock ? variant.stock_qty || 0 : language.modGlobal.unlimited}
          </Text>
        </View>
        {mayChange && (
          <View style={styles.pick}>
            <CheckBox aria-label={name} value={isPicked} onChange={onPick} testID={`pick ${name}`} />
          </View>
        )}
        {menu.actions.length > 0 && <CardMenu {...menu} />}
      </View>
      <Pair>
        {price('sell_price_pos', language.storePrice)}
        {price('sell_price', language.onlinePrice)}
      </Pair>
      {kind === 'franchisor' && (
        <View style={styles.levels}>
          <Fact label={language.modProduct.sellingLevelFra} value={levelRange(variant.product_franchisor)} />
        </View>
      )}
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { gap: SPACE.m, marginBottom: SPACE.m, padding: SPACE.m, borderRadius: 10 },
  head: { flexDirection: 'row', gap: SPACE.m, zIndex: 1 },
  photo: { width: 75, height: 75, borderRadius: 8 },
  texts: { flex: 1, gap: SPACE.xs },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
  name: { flexShrink: 1 },
  chip: {
    paddingHorizontal: SPACE.s,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: GRAY3,
  },
  pick: { height: 40, justifyContent: 'center' },
  levels: { paddingHorizontal: SPACE.m, borderRadius: 8, backgroundColor: WHITE1 },
});
