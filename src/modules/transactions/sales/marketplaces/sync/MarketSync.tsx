/*
 * Runs order and product syncs for the managed markets. SyncOrders and SyncProducts read the shops
 * from their route and supply the texts and the request; MarketSync runs it for one shop or for
 * all and tracks what is running. ShopSync draws the rows, and the days chosen there come back as
 * arguments.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { MarketplaceShop, SyncDays } from '@/actions/ServiceFacade';
import { Foot, Icon, MainButton, useSingleFlight, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { loading, toast } from '@/state/overlays';
import { GRAY_DARK, SPACE, TextStyles, WHITE } from '@/theme';
import type { ManagedMarket } from '../markets';
import { ShopSync } from './ShopSync';

type Props = {
  market: ManagedMarket;
  shops?: MarketplaceShop[];
  hasDays?: boolean;
  /**
   * The parts are joined with the shop's name as the separator: ["Updating ", "..."] and a shop
   * called Sun give "Updating Sun...".
   */
  texts: {
    /** Both are text parts that go before and after the shop's name. */
    running: readonly string[];
    started: readonly string[];
    hint: string;
    syncAll: string;
  };
  /**
   * `silent` is false for a single shop and true when all shops are synced, where MarketSync shows
   * the success toast itself.
   */
  send: (shop: MarketplaceShop, days: SyncDays, silent: boolean) => Promise<{ status: boolean }>;
};

/**
 * A unique symbol cannot be mistaken for a shop, so one state holds nothing, a single shop or all
 * of them.
 */
const ALL = Symbol('all shops');

function MarketSync({ market, shops = [], hasDays, texts, send }: Props) {
  const [syncing, setSyncing] = useState<MarketplaceShop | typeof ALL>();
  const allShops = language.modGlobal.allStore.toLowerCase();

  // The promise must last until the request is done, because ShopSync blocks the other rows while
  // it is pending.
  async function sync(shop: MarketplaceShop, days: SyncDays) {
    setSyncing(shop);
    await send(shop, days, false);
    setSyncing(undefined);
  }

  const [syncAll] = useSingleFlight(async (days: SyncDays) => {
    loading.show();
    setSyncing(ALL);
    // The requests run in parallel, and the overlay stays until the last one has answered. A shop
    // that answers with a false status does not stop the others.
    const results = await Promise.all(shops.map((shop) => send(shop, days, true)));
    setSyncing(undefined);
    loading.hide();
    // A success toast would cover the error toast of a shop that failed.
    if (results.every(({ status }) => status)) toast.success(texts.started.join(allShops));
  });

  // The button is disabled without shops: `every` on an empty list is true, so a press would
  // announce success although nothing was sent.
  const foot = (days: SyncDays) => (
    <Foot>
      <View style={styles.foot}>
        <View style={styles.hint}>
          <Icon name="info" size={16} color={GRAY_DARK} container={styles.icon} />
          <Text style={[TextStyles.regularSmallGreyDark, styles.text]}>{texts.hint}</Text>
        </View>
        <MainButton
          title={texts.syncAll}
          iconBefore={{ name: 'sync', source: 'mci', size: 20, color: WHITE }}
          disabled={shops.length === 0}
          onPress={() => void syncAll(days)}
          style={{ backgroundColor: market.color }}
        />
      </View>
    </Foot>
  );

  // Shops are compared by identity, which works because the rows hand back the same objects from
  // `shops`. While ALL is set, each row shows as syncing.
  return (
    <ShopSync
      market={market}
      shops={shops}
      countOf={market.sync.productCount}
      hasDays={hasDays}
      onSync={sync}
      isSyncing={(shop) => syncing === ALL || syncing === shop}
      foot={market.sync.canSyncAll ? foot : undefined}
    >
      {syncing && (
        <View role="status" style={[styles.banner, { backgroundColor: market.sync.bannerColor }]}>
          <Icon name="upload-cloud" color={market.color} container={styles.icon} />
          <Text style={[TextStyles.semiBold, styles.text]}>
            {texts.running.join(syncing === ALL ? allShops : syncing.shop_name)}
          </Text>
        </View>
      )}
    </ShopSync>
  );
}

/**
 * Orders are synced for a range of days, so this screen shows the picker and passes `syncOrders`
 * on with all three arguments.
 */
export function SyncOrders({ market }: { market: ManagedMarket }) {
  const { listStore } = useParams('MARKETPLACE_SALES_NAVIGATOR', `${market.prefix}_SYNC_ORDER_SCREEN`);
  const { modMarketplace } = language;
  return (
    <MarketSync
      market={market}
      shops={listStore}
      hasDays
      texts={{
        running: modMarketplace[market.sync.ordersText],
        started: modMarketplace.wait10SyncOrder,
        hint: modMarketplace.updatingAllStore5Min,
        syncAll: modMarketplace.updateOrdAllStore,
      }}
      send={market.api.syncOrders}
    />
  );
}

/**
 * Products have no date range: the picker stays hidden, and the days that ShopSync still supplies
 * are dropped before the call.
 */
export function SyncProducts({ market }: { market: ManagedMarket }) {
  const { listStore } = useParams('MARKETPLACE_SALES_NAVIGATOR', `${market.prefix}_SYNC_PRODUCT_SCREEN`);
  const { modMarketplace } = language;
  return (
    <MarketSync
      market={market}
      shops={listStore}
      texts={{
        running: modMarketplace[market.sync.productsText],
        started: modMarketplace.wait10SyncProducts,
        hint: modMarketplace.updatingAllProd5Min,
        syncAll: modMarketplace.updateProdAllStore,
      }}
      send={(shop, _days, silent) => market.api.syncProducts(shop, silent)}
    />
  );
}

const styles = StyleSheet.create({
  banner: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: SPACE.m,
    borderRadius: 10,
  },
  foot: { flex: 1, gap: SPACE.s },
  hint: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 26, height: 24, alignItems: 'flex-start' },
  text: { flex: 1 },
});
