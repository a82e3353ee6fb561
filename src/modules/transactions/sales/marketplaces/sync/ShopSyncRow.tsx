/*
 * Draws one shop with its picture, name and sync button. While the shop syncs, a spinner replaces
 * the button and a progress text replaces the product count.
 */
import { StyleSheet, View } from 'react-native';
import type { MarketplaceShop } from '@/actions/ServiceFacade';
import { Icon, Row, Spinner, Touch } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import type { Market } from '../markets';
import { MarketPicture } from '../ProductPicture';

type Props = {
  market: Market;
  shop: MarketplaceShop;
  count?: number | string;
  isSyncing?: boolean;
  isBlocked?: boolean;
  onSync: () => void;
};

/**
 * `isSyncing` changes what this row shows, whereas `isBlocked` only disables its button because
 * another sync is running. The button's background appends 14 to the market's colour as a hex
 * alpha, about 8% opacity, so that colour must be a six-digit hex value such as #2BC5F4.
 */
export function ShopSyncRow({ market, shop, count, isSyncing, isBlocked, onSync }: Props) {
  const { photo, shop_name } = shop;
  // Only undefined hides the count; a shop with 0 products still shows it.
  const products = count === undefined ? undefined : counted(count, 'product');
  return (
    <Row
      title={shop_name}
      subtitle={isSyncing ? language.modMarketplace.currentlyUpdatingDot : products}
      left={<MarketPicture uri={photo} logo={market.logo} />}
      aside={
        isSyncing ? (
          <View role="progressbar" style={styles.button}>
            <Spinner size={22} color={market.color} />
          </View>
        ) : (
          <Touch
            aria-label={`${language.marketplaceTools.update} ${shop_name}`}
            disabled={isBlocked}
            onPress={onSync}
            style={[styles.button, { backgroundColor: `${market.color}14` }]}
          >
            <Icon source="mci" name="sync" size={22} color={market.color} container={styles.turned} />
          </Touch>
        )
      }
    />
  );
}

/**
 * The spinner and the button share one 40 by 40 box, so the row keeps its layout when they swap.
 */
const styles = StyleSheet.create({
  button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: 20 },
  turned: { transform: [{ rotate: '90deg' }] },
});
