import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodItemRecord } from '@/actions/ServiceFacade';
import { IcAddOn } from '@/assets/icons';
import { Icon, StatusBadge, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY3, GRAY_DARK, ORANGE, ORANGE3, RED, SPACE, TextStyles, WHITE } from '@/theme';
import { isOn, wholeUnits } from '@/utils';
import { lacksAddOns, offeredAddOns } from './menuItems';

/** Stock text and warning colour of an item's product. */
function stockOf({
  detail,
}: GrabFoodItemRecord): { text: string; color?: string; held?: string } | undefined {
  const { unlimited, referToVariant, outOfStock } = language.modGlobal;
  if (!detail) return undefined;
  if (!isOn(detail.track_inventory)) return { text: unlimited };
  if (isOn(detail.has_variant)) return { text: referToVariant };
  const stock = wholeUnits(detail.stock_qty);
  if (stock === 0) return { text: outOfStock, color: RED };
  if (stock <= wholeUnits(detail.low_stock_alert)) return { text: String(detail.stock_qty), color: ORANGE };
  const held = String(detail.hold_qty || '0');
  return { text: String(detail.stock_qty), held: held === '0' ? undefined : held };
}

export function PriceAndStock({ item }: { item: GrabFoodItemRecord }) {
  const stock = stockOf(item);
  return (
    <Text numberOfLines={1} style={TextStyles.regularSmall}>
      {item.falias_price}
      {stock && ' • '}
      {stock && <Text style={{ color: stock.color }}>{stock.text}</Text>}
      {stock?.held && <Text style={{ color: GRAY_DARK }}> ({stock.held})</Text>}
    </Text>
  );
}

type MarkProps = { item: GrabFoodItemRecord; onPress?: () => void };

/** A "not available" badge, or else a mark that the item has add-ons. */
export function ItemMark({ item, onPress }: MarkProps) {
  const { notAvail } = language.modGlobal;
  if (!isOn(item.is_available)) return <StatusBadge text={notAvail} color={RED} />;
  if (offeredAddOns(item).length === 0) return null;
  const lacks = lacksAddOns(item);
  return (
    <Touch
      aria-label={`${language.modMarketplace.addOnForItem} ${item.detail?.name ?? item.alias_name}`}
      onPress={onPress}
      style={[styles.pill, { backgroundColor: lacks ? ORANGE3 : BLUE }]}
    >
      <Image source={IcAddOn} tintColor={WHITE} contentFit="contain" style={styles.picture} />
      <Text style={TextStyles.smallSemiBoldWhite}>{language.modMarketplace.addon}</Text>
      {lacks && <Icon name="alert-circle" size={14} color={WHITE} container={styles.picture} />}
    </Touch>
  );
}

export const NoItems = ({ text }: { text: string }) => (
  <View style={styles.none}>
    <Text style={TextStyles.regular14GreyDark}>{text}</Text>
  </View>
);

const BLUE = '#1685C7';

const styles = StyleSheet.create({
  pill: {
    minHeight: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    paddingHorizontal: SPACE.s,
    borderRadius: 13,
  },
  none: {
    minHeight: 56,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 10,
    borderRadius: 10,
    backgroundColor: GRAY3,
  },
  picture: { width: 14, height: 14 },
});
