/*
 * Shows a horizontal strip of round marketplace logos, each with a badge when it has new orders.
 * The entries come from getMarketPlaceNotif through useRecord and pass isOffered before they are
 * drawn. Nothing is drawn when the build or the user's role rules the strip out, or when no entry
 * is left. A tap looks up the entry's id in ORDERS and opens that order list with the selected
 * store as a parameter.
 */
import { Image } from 'expo-image';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config, getMarketPlaceNotif, type MarketplaceNotifEntry } from '@/actions/ServiceFacade';
import { Touch, useRecord, useRights } from '@/components/SharedComponents';
import { ROLES } from '@/constants';
import { NavigationService } from '@/services/NavigationService';
import { useSelectedStore } from '@/state/hooks';
import type { StoreRecord } from '@/state/records';
import { GRAY10, RED, SPACE, TextStyles, WHITE } from '@/theme';
import { isOn } from '@/utils';

/** The order list route of each supported marketplace, by marketplace id. */
const ORDERS = {
  1: 'TOKOPEDIA_ORDER',
  2: 'SHOPEE_ORDER',
  3: 'LAZADA_ORDER',
  4: 'BLIBLI_ORDER',
  5: 'BUKALAPAK_ORDER',
} as const;

/**
 * All three conditions must hold. The name check ignores case, and an entry without a name passes
 * it, since undefined differs from 'tiktok'.
 */
const isOffered = ({ already_submitted, status_submitted, marketplace_name }: MarketplaceNotifEntry) =>
  isOn(already_submitted) && status_submitted === 'A' && marketplace_name?.toLowerCase() !== 'tiktok';

/** Order counts of the connected marketplaces. Hidden in published builds. */
export function MarketplaceStrip() {
  const can = useRights();
  const store = useSelectedStore() as StoreRecord;
  // Also passed to useRecord as `enabled`, so the condition for drawing the strip and the one for
  // reading its data stay the same.
  const isShown = !config.PUBLISHED && can({ roles: [ROLES.OW.id, ROLES.SP.id, ROLES.AS.id] });
  const { data = [] } = useRecord<MarketplaceNotifEntry[]>(getMarketPlaceNotif, { enabled: isShown });
  const connected = data.filter(isOffered);
  // This return has to stay below the hooks: React needs the same hooks to run on each render,
  // even when nothing is shown.
  if (!isShown || connected.length === 0) return null;

  function open(entry: MarketplaceNotifEntry) {
    // An id without a route in ORDERS, such as 9, gives undefined, and the tap then does nothing.
    const screen = ORDERS[entry.id as keyof typeof ORDERS];
    if (screen) NavigationService.navigate('MARKETPLACE_SALES_NAVIGATOR', { screen, params: { store } });
  }

  // The badge needs a count above zero; a missing count becomes NaN, which fails the comparison
  // and leaves the logo bare.
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.entries}
    >
      {connected.map((entry) => (
        <Touch key={entry.id} aria-label={entry.marketplace_name ?? undefined} onPress={() => open(entry)}>
          <Image
            source={{ uri: entry.img?.replace('www.', '') }}
            contentFit="contain"
            style={[styles.logo, { borderColor: entry.img_circle_color ?? GRAY10 }]}
          />
          {Number(entry.total_order_new) > 0 && (
            <View style={styles.count}>
              <Text style={TextStyles.smallSemiBoldWhite}>{entry.total_order_new}</Text>
            </View>
          )}
        </Touch>
      ))}
    </ScrollView>
  );
}

/**
 * The negative margin of `strip` and the equal padding of `entries` cancel out, so the first logo
 * lines up with the page while scrolling reaches SPACE.l further on both sides.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -SPACE.l, marginBottom: SPACE.m },
  entries: { gap: SPACE.m, paddingHorizontal: SPACE.l, paddingVertical: SPACE.xs },
  logo: { width: 48, height: 48, borderRadius: 24, borderWidth: 2, backgroundColor: WHITE },
  count: {
    position: 'absolute',
    top: -4,
    right: -4,
    minWidth: 20,
    height: 20,
    paddingHorizontal: SPACE.xs,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: RED,
  },
});
