/*
 * Shows one card per marketplace channel, with the number of new orders, the shops linked there
 * and a way into that marketplace's order list. The parent reads the new-order counts once for all
 * channels and hands each card its own number, while each card reads its own shops through the
 * reader in its channel entry. Both reads are asked to run on focus, so the figures are renewed on
 * coming back from an order list. Pressing a card passes the current store on to the nested
 * screen.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  getMarketPlaceNotif,
  type MarketplaceNotifEntry,
  type MarketplaceShop,
  type RootState,
} from '@/actions/ServiceFacade';
import { Icon, Page, Shadowed, Touch, useRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import type { StoreRecord } from '@/state/records';
import { GRAY_DARK, SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { BUKALAPAK, SHOPEE, TOKOPEDIA, type Market } from './markets';
import { readBukalapakShops, readShopeeShops, readTokopediaShops, type ReadShops } from './shops';

type Channel = {
  /** Among the marketplaces that the service counts new orders of. */
  id: number;
  market: Market;
  screen: 'TOKOPEDIA_ORDER' | 'SHOPEE_ORDER' | 'BUKALAPAK_ORDER';
  readShops: ReadShops;
};

/**
 * Adding a marketplace means adding an entry here. The ids need not be consecutive, since they are
 * matched against the notification entries by `sameId` and not by position.
 */
const CHANNELS: Channel[] = [
  { id: 1, market: TOKOPEDIA, screen: 'TOKOPEDIA_ORDER', readShops: readTokopediaShops },
  { id: 2, market: SHOPEE, screen: 'SHOPEE_ORDER', readShops: readShopeeShops },
  { id: 5, market: BUKALAPAK, screen: 'BUKALAPAK_ORDER', readShops: readBukalapakShops },
];

/** The marketplaces on which the store sells, with what has come in there. */
export function Marketplaces() {
  // The count given to a card falls back to 0 while nothing has been read, when no entry has the
  // channel's id, or when `total_order_new` is not a number: `Number(undefined)` is NaN, and `||
  // 0` replaces it. A card shows its count only above 0.
  const news = useRecord<MarketplaceNotifEntry[]>(getMarketPlaceNotif, { onFocus: true });
  return (
    <Page onRefresh={() => void news.reload()}>
      <Text style={TextStyles.regular14GreyDark}>{language.marketplaces.intro}</Text>
      {CHANNELS.map((channel) => (
        <ChannelCard
          key={channel.id}
          channel={channel}
          fresh={Number(news.data?.find(({ id }) => sameId(id, channel.id))?.total_order_new) || 0}
        />
      ))}
    </Page>
  );
}

const shopsText = ({ length }: MarketplaceShop[]) =>
  length > 0 ? `${length} ${language.marketplaces.shops}` : language.marketplaces.noShops;

function ChannelCard({ channel, fresh }: { channel: Channel; fresh: number }) {
  const { market, screen, readShops } = channel;
  const store = useSelector((state: RootState) => state.auth.store) as StoreRecord;
  const shops = useRecord<MarketplaceShop[]>(readShops, { onFocus: true });
  // Undefined without data and an empty string for an empty list; both are falsy, so the line of
  // names is then left out. After loading, missing data reads as a failed load and an empty list
  // as having no shops.
  const names = shops.data?.map(({ shop_name }) => shop_name).join(', ');
  return (
    <Shadowed style={styles.card}>
      <Touch
        pressedOpacity={0.8}
        onPress={() =>
          NavigationService.navigate('MARKETPLACE_SALES_NAVIGATOR', { screen, params: { store } })
        }
        style={styles.face}
      >
        <View style={[styles.edge, { backgroundColor: market.color }]} />
        <Image source={market.logo} contentFit="contain" style={styles.logo} />
        <View style={styles.texts}>
          <Text style={TextStyles.bold1}>{market.name}</Text>
          {shops.phase !== 'loading' && (
            <Text style={TextStyles.regularSmallGreyDark}>
              {shops.data ? shopsText(shops.data) : language.loadFailed}
            </Text>
          )}
          {names ? (
            <Text numberOfLines={1} style={TextStyles.regularSmallGreyDark}>
              {names}
            </Text>
          ) : null}
        </View>
        {fresh > 0 && (
          <View style={styles.fresh}>
            <Text style={[TextStyles.bold3, { color: market.color }]}>{fresh}</Text>
            <Text style={TextStyles.regularSmallGreyDark}>{language.marketplaces.newOrders}</Text>
          </View>
        )}
        <Icon name="chevron-right" size={20} color={GRAY_DARK} container={styles.arrow} />
      </Touch>
    </Shadowed>
  );
}

/**
 * The coloured edge is taken out of the row's flow, so `paddingLeft` has to keep the logo clear of
 * it, and `overflow: 'hidden'` cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 10 },
  face: {
    minHeight: 96,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    padding: SPACE.m,
    paddingLeft: SPACE.l + 4,
    borderRadius: 10,
    overflow: 'hidden',
  },
  edge: { position: 'absolute', left: 0, top: 0, bottom: 0, width: 5 },
  logo: { width: 48, height: 48 },
  texts: { flex: 1, gap: 2 },
  fresh: { alignItems: 'center' },
  arrow: { width: 20 },
});
