/*
 * Draws one product line of a marketplace order and shows whether it is linked to a product. A
 * paired line gets the "linked" mark in the market's colour; an unpaired one gets a LinkButton
 * that calls `onPair`. Callers can replace the title, add a detail line or put something else on
 * the right.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { MarketplaceLine } from '@/actions/ServiceFacade';
import { Icon } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import type { Market } from './markets';
import { ProductPicture } from './ProductPicture';

/**
 * Accepts 1 and '1'. Anything else, a missing value included, counts as unpaired.
 */
export const isPaired = ({ status_pair }: MarketplaceLine) => Number(status_pair) === 1;

type Props = {
  market: Market;
  line: MarketplaceLine;
  /** Replaces the quantity and the name. */
  title?: string;
  /** Below the name, such as the SKU. */
  detail?: string | null;
  /** Shows the detail in red. */
  isMissing?: boolean;
  /**
   * Can only be called for an unpaired line, and only when `right` does not take the button's
   * place.
   */
  onPair: () => void;
  /** Replaces the "paired" mark. */
  right?: ReactNode;
};

/** An order line with its pairing state. */
export function OrderLine({ market, line, title, detail, isMissing, onPair, right }: Props) {
  // The quantity may arrive under either name. A missing one becomes NaN, and both NaN and 0 leave
  // out the prefix: quantity '2' of "Soap" reads "2x Soap", while no quantity reads just "Soap".
  const quantity = Number(line.quantity ?? line.qty);
  // `title` and `right` fall back only on null or undefined, so an empty title stays empty. An
  // empty `detail`, by contrast, is not drawn.
  return (
    <View style={styles.row}>
      <ProductPicture uri={line.image ?? line.pictures} market={market} />
      <View style={styles.texts}>
        <Text numberOfLines={2} style={TextStyles.semiBold}>
          {title ?? `${quantity ? `${quantity}x ` : ''}${line.name}`}
        </Text>
        {detail ? (
          <Text style={isMissing ? TextStyles.regularSmallRed : TextStyles.regularSmallGreyDark}>
            {detail}
          </Text>
        ) : null}
      </View>
      {right ?? (isPaired(line) ? <Linked color={market.color} /> : <LinkButton onPress={onPair} />)}
    </View>
  );
}

/**
 * Only a mark: it takes no press handler, so a paired line offers no way to pair again from here.
 */
const Linked = ({ color }: { color: string }) => (
  <View style={[styles.linked, { backgroundColor: color }]}>
    <Icon name="link-2" size={14} color={WHITE} container={styles.sign} />
    <Text style={TextStyles.smallSemiBoldWhite}>{language.modMarketplace.linked}</Text>
  </View>
);

/**
 * OrderLine uses it in the default colour; `color` sets both the icon and its border.
 */
export const LinkButton = ({ onPress, color = PRIMARY_COLOR }: { onPress: () => void; color?: string }) => (
  <Icon
    name="link-2"
    size={20}
    color={color}
    label="headings.connectProduct"
    onPress={onPress}
    container={[styles.link, { borderColor: color }]}
  />
);

/**
 * `texts` takes the free width, which keeps the mark or button at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.l,
    paddingVertical: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY3,
  },
  texts: { flex: 1, gap: 2 },
  linked: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    paddingHorizontal: SPACE.m,
    borderRadius: 14,
  },
  sign: { width: 16, height: 16 },
  link: { borderWidth: 1, borderRadius: 5 },
});
