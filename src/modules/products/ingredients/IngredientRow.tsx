import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ProductMaterialRecord } from '@/actions/ServiceFacade';
import { Fact, ImageFallback, SavedNumber } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, SPACE, TextStyles } from '@/theme';
import { CardMenu } from '../CardMenu';

type Props = {
  item: ProductMaterialRecord;
  readOnly: boolean;
  onSave: (qty: number) => Promise<{ status: boolean }>;
  menu: ComponentProps<typeof CardMenu>;
};

/** The quantity is saved on blur. */
export const IngredientRow = ({ item, readOnly, onSave, menu }: Props) => (
  <View style={styles.row}>
    <View style={styles.head}>
      <ImageFallback uri={item.photo_md} style={styles.photo} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={TextStyles.semiBold}>
          {item.product_name}
        </Text>
        {item.product_variants_name ? (
          <Text numberOfLines={1} style={TextStyles.regularSmallGreyDark}>
            {item.product_variants_name}
          </Text>
        ) : null}
        <SavedNumber
          returnKeyType="done"
          title={language.qty}
          value={item.qty}
          record={item}
          readOnly={readOnly}
          onSave={onSave}
        />
      </View>
      {!readOnly && <CardMenu {...menu} />}
    </View>
    <View>
      <Fact label={language.measurementUnits} value={item.uom || '-'} />
      <Fact label={language.conversionRate} value={item.fuom_conversion || '-'} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: SPACE.s, paddingTop: SPACE.m, borderTopWidth: 1, borderTopColor: GRAY3 },
  head: { flexDirection: 'row', gap: SPACE.m, zIndex: 1 },
  photo: { width: 75, height: 75, borderRadius: 8 },
  texts: { flex: 1, gap: SPACE.xs },
});
