/*
 * Draws one card for a product: picture, name and a line of details on top, then label and value
 * rows. Callers pass raw values, and the blanks are handled here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Fact, Shadowed } from '@/components/SharedComponents';
import { SPACE, TextStyles } from '@/theme';
import type { Market } from '../markets';
import { ProductPicture } from '../ProductPicture';

/**
 * Labels also serve as React keys, so they must differ within one list. A value that is null,
 * undefined or an empty string shows as "-", while 0 shows as "0".
 */
export type Facts = [label: string, value: unknown][];

type Props = {
  market: Market;
  picture?: string | null;
  name: string;
  /** Quantity and SKU. */
  detail: unknown[];
  facts: Facts;
};

/**
 * The detail line skips blank parts but keeps 0: [2, null] gives "2", and [0, "AB"] gives "0 •
 * AB".
 */
export const ProductFacts = ({ market, picture, name, detail, facts }: Props) => (
  <Shadowed style={styles.card}>
    <View style={styles.head}>
      <ProductPicture uri={picture} market={market} />
      <View style={styles.texts}>
        <Text style={TextStyles.semiBold}>{name}</Text>
        <Text style={TextStyles.regularSmallGreyDark}>
          {detail.filter((part) => part !== undefined && part !== null && part !== '').join(' • ')}
        </Text>
      </View>
    </View>
    {facts.map(([label, value]) => (
      <Fact key={label} label={label} value={String(value ?? '') || '-'} />
    ))}
  </Shadowed>
);

const styles = StyleSheet.create({
  card: { borderRadius: 10, paddingHorizontal: SPACE.l, paddingVertical: SPACE.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.l, paddingVertical: SPACE.m },
  texts: { flex: 1, gap: 2 },
});
