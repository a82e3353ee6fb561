import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ProductMaterialRecord } from '@/actions/ServiceFacade';
import { ImageFallback, StatusBadge, TEXT_HIT_SLOP, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { BLACK, BLUE_LIGHT2, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils/values';

type Props = { item: Partial<ProductMaterialRecord>; kind: 'franchisor' | 'franchisee' };

export function IngredientHead({ item, kind }: Props) {
  const [isExplained, setExplained] = useState(false);
  const explain = () => setExplained(!isExplained);
  const hasBadge = kind === 'franchisor' || isOn(item.is_materials_from_franchisor);
  const { required, franchisor } = language.modGlobal;
  return (
    <View style={styles.box}>
      <ImageFallback uri={item.photo_md} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{item.product_name}</Text>
        {hasBadge && (
          <Touch aria-expanded={isExplained} onPress={explain} hitSlop={TEXT_HIT_SLOP}>
            <StatusBadge text={kind === 'franchisor' ? required : franchisor} />
          </Touch>
        )}
        {isExplained && (
          <Touch onPress={explain} style={styles.bubble}>
            <Text style={TextStyles.regularSmallWhite}>{language.modProduct.stockPurchaseDirect}</Text>
          </Touch>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: SPACE.m,
    padding: SPACE.m,
    borderRadius: 10,
    backgroundColor: BLUE_LIGHT2,
  },
  photo: { width: 56, height: 56, borderRadius: 8 },
  texts: { flex: 1, alignItems: 'flex-start', gap: SPACE.xs },
  bubble: { padding: SPACE.m, borderRadius: 8, backgroundColor: BLACK },
});
