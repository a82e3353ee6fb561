import { StyleSheet, Text, View } from 'react-native';
import type { ComponentNode } from '@/actions/ServiceFacade';
import { ImageFallback } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils/values';

export function ComponentFacts({ component }: { component: ComponentNode }) {
  const { variant, all, qtyBig } = language.modGlobal;
  const { product_variant_name, qty, uom_name } = component;
  return (
    <View style={styles.row}>
      <ImageFallback uri={component.photo_md} disabled style={styles.picture} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={TextStyles.semiBold}>
          {component.product_name}
        </Text>
        <View style={styles.facts}>
          {isOn(component.product_has_variant) && (
            <Small label={variant} text={product_variant_name || all} />
          )}
          <Small label={qtyBig} text={[qty, uom_name].filter(Boolean).join(' ')} />
        </View>
      </View>
    </View>
  );
}

const Small = ({ label, text }: { label: string; text: string }) => (
  <View style={styles.fact}>
    <Text style={TextStyles.regularTinyGrayDark}>{label}</Text>
    <Text numberOfLines={1} style={TextStyles.regularSmall}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  picture: { width: 40, height: 40, borderRadius: 20 },
  texts: { flex: 1, gap: SPACE.xs },
  facts: { flexDirection: 'row', gap: SPACE.l },
  fact: { flexShrink: 1 },
});
