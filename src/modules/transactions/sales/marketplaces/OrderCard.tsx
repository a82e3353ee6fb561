/*
 * Draws a marketplace order as a row with its picture, number, shop and status, both in lists and
 * at the top of the detail page. The market's `summaryOf` turns the order into these texts, so the
 * card needs no knowledge of each marketplace's fields. The saved mark and the cancellation badge
 * are read from the order itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { MarketplaceOrder } from '@/actions/ServiceFacade';
import { Icon, Row, StatusBadge } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK, ORANGE, RED, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import type { Market } from './markets';
import { MarketPicture } from './ProductPicture';

type Props = {
  /**
   * Supplies the summary, the logo and the colours for selection and the saved mark.
   */
  market: Market;
  order: MarketplaceOrder;
  /**
   * Without it the card shows no arrow, and with no `right` either it also loses its bottom
   * margin.
   */
  onPress?: () => void;
  /** Replaces the arrow, for instance with a checkbox. */
  right?: ReactNode;
  /**
   * Colours the border and background in the market's colours; the card keeps no selection of its
   * own.
   */
  isSelected?: boolean;
  /** Below the texts, such as why it could not be saved. */
  children?: ReactNode;
};

/**
 * `right` wins over the arrow whenever it is neither null nor undefined, so a card with a checkbox
 * can still be tapped without showing both.
 */
export function OrderCard({ market, order, onPress, right, isSelected, children }: Props) {
  // An empty shop name is left out entirely, and `isUrgent` turns the status text orange.
  const { picture, number, shop, status, isUrgent } = market.summaryOf(order);
  return (
    <Row
      onPress={onPress}
      isSelected={isSelected}
      // No margin on the detail page, where it is not a list row.
      style={[
        !onPress && !right && styles.alone,
        isSelected && { borderColor: market.color, backgroundColor: market.tint },
      ]}
      left={<MarketPicture uri={picture} logo={market.logo} />}
      right={right ?? (onPress && <Icon name="chevron-right" size={20} container={styles.arrow} />)}
    >
      <Text numberOfLines={2} style={TextStyles.semiBold}>
        {number}
      </Text>
      {shop ? (
        <Text numberOfLines={2} style={TextStyles.regularSmallGreyDark}>
          {shop}
        </Text>
      ) : null}
      <View style={styles.state}>
        <Text style={[TextStyles.regularSmall, { color: isUrgent ? ORANGE : GRAY_DARK }]}>
          {status}
          {isOn(order.status_save) && (
            <Text style={[TextStyles.smallSemiBold, { color: market.savedColor }]}>
              {' • '}
              {language.modMarketplace.saved}
            </Text>
          )}
        </Text>
        {isOn(order.is_request_cancel) && (
          <StatusBadge text={language.modMarketplace.cancellation} color={RED} />
        )}
      </View>
      {children}
    </Row>
  );
}

/**
 * `state` wraps, so a long status pushes the cancellation badge onto the next line.
 */
const styles = StyleSheet.create({
  alone: { marginBottom: 0 },
  arrow: { width: 20 },
  state: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: SPACE.s },
});
