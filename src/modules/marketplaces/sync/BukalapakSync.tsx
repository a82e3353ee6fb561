/*
 * Lists the Bukalapak shops and asks the service to sync one of them or all of them together. Both
 * exported screens render `BukalapakSync` and differ in their texts, their request and whether
 * days can be chosen. `ShopSync` owns the chosen days and hands them to `sync` for a row and to
 * the foot for the button that covers every shop. The state `syncing` ties it together: it is set
 * before a request goes out, feeds the rows and the banner while it runs, and is cleared once the
 * answers are in.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_SALES_BUKALAPAK_SYNC_PRODUCT_ACTION,
  POST_SALES_BUKALAPAK_SYNC_ORDER_ACTION,
  type MarketplaceShop,
} from '@/actions/ServiceFacade';
import { Foot, Icon, MainButton, useOnce, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { loading, toast } from '@/state/overlays';
import { GRAY_DARK, RED_BL, SPACE, TextStyles, WHITE } from '@/theme';
import { BUKALAPAK } from '../markets';
import { ShopSync } from './ShopSync';
import type { Days } from './SyncPeriod';

/**
 * `running` and `begun` hold the pieces of a sentence, and the name is the separator that `join`
 * puts between them: `['Sync of ', ' runs']` joined with `Shop A` gives `Sync of Shop A runs`. A
 * text of one piece would come out without the name.
 */
type Words = {
  /** While it runs, and once it has begun, around the name of the shop. */
  running: readonly string[];
  begun: readonly string[];
  hint: string;
  all: string;
};

type Props = {
  shops?: MarketplaceShop[];
  hasDays?: boolean;
  words: Words;
  /** Silently, when the shop is one of several. */
  send: (shop: MarketplaceShop, days: Days, silent: boolean) => Promise<{ status: boolean }>;
  reload?: () => void;
};

/**
 * A symbol is equal to no string, so a shop can have any name without being taken for all shops.
 */
const ALL = Symbol('all shops');

function BukalapakSync({ shops = [], hasDays, words, send, reload }: Props) {
  // Undefined while nothing runs, otherwise a shop's name or `ALL`. Rows are matched by that name
  // and not by id, and the banner prints the same value.
  const [syncing, setSyncing] = useState<string | typeof ALL>();
  const allShops = language.modGlobal.allStore.toLowerCase();

  // One shop is sent with `silent` false, unlike the run over all shops. The opener's list is
  // reloaded only when the service has accepted the request.
  async function sync(shop: MarketplaceShop, days: Days) {
    setSyncing(shop.shop_name);
    const { status } = await send(shop, days, false);
    if (status) reload?.();
    setSyncing(undefined);
  }

  async function syncAll(days: Days) {
    loading.show();
    setSyncing(ALL);
    // The requests go out side by side, and the banner and overlay stay until the last has
    // answered. A refusal arrives as `status: false` and not as a rejection, so the other shops
    // still run to their end.
    const answers = await Promise.all(shops.map((shop) => send(shop, days, true)));
    setSyncing(undefined);
    loading.hide();
    // Whoever failed has said so itself, which good news would cover.
    if (answers.every(({ status }) => status)) toast.success(words.begun.join(allShops));
    // Called even when some shops were refused, because the others may have been accepted and the
    // opener should show them.
    reload?.();
  }
  const [startAll] = useOnce(syncAll);

  return (
    <ShopSync
      market={BUKALAPAK}
      shops={shops}
      countOf={({ total_product_bukalapak }) => total_product_bukalapak || 0}
      hasDays={hasDays}
      onSync={sync}
      isSyncing={({ shop_name }) => syncing === ALL || syncing === shop_name}
      foot={(days) => (
        <Foot>
          <View style={styles.foot}>
            <View style={styles.hint}>
              <Icon name="info" size={16} color={GRAY_DARK} container={styles.icon} />
              <Text style={[TextStyles.regularSmallGreyDark, styles.text]}>{words.hint}</Text>
            </View>
            <MainButton
              title={words.all}
              iconBefore={{ name: 'sync', source: 'mci', size: 20, color: WHITE }}
              onPress={() => void startAll(days)}
              style={{ backgroundColor: BUKALAPAK.color }}
            />
          </View>
        </Foot>
      )}
    >
      {syncing && (
        <View role="status" style={styles.banner}>
          <Icon name="upload-cloud" color={BUKALAPAK.color} container={styles.icon} />
          <Text style={[TextStyles.semiBold, styles.text]}>
            {words.running.join(syncing === ALL ? allShops : syncing)}
          </Text>
        </View>
      )}
    </ShopSync>
  );
}

/** Fetches the orders of the shops on Bukalapak, of one or of all. */
export function BukalapakSyncOrder() {
  // The opener hands over its shops and its own reload as route parameters. `hasDays` brings up
  // the period picker, whose `start` and `end` travel as `start_time` and `end_time`.
  const { listStore, returnData } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_SYNC_ORDER_SCREEN');
  const { modMarketplace } = language;
  return (
    <BukalapakSync
      shops={listStore}
      hasDays
      words={{
        running: modMarketplace.currentlyBukalapakSyncAt,
        begun: modMarketplace.wait10SyncOrder,
        hint: modMarketplace.updatingAllStore5Min,
        all: modMarketplace.updateOrdAllStore,
      }}
      send={({ store_seller_id, shop_name }, { start, end }, silent) =>
        POST_SALES_BUKALAPAK_SYNC_ORDER_ACTION(
          { store_seller_id, end_time: end, start_time: start },
          shop_name,
          silent,
        )
      }
      reload={returnData}
    />
  );
}

/** Fetches their products. */
export function BukalapakSyncProduct() {
  // Without `hasDays` there is no period picker. `ShopSync` still passes its days, which start out
  // as its default dates, and the product request leaves them out.
  const { listStore, returnData } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_SYNC_PRODUCT_SCREEN');
  const { modMarketplace } = language;
  return (
    <BukalapakSync
      shops={listStore}
      words={{
        running: modMarketplace.currentlyBukalapakSyncProdAt,
        begun: modMarketplace.wait10SyncProducts,
        hint: modMarketplace.updatingAllProd5Min,
        all: modMarketplace.updateProdAllStore,
      }}
      send={({ store_seller_id, shop_name }, _days, silent) =>
        GET_SALES_BUKALAPAK_SYNC_PRODUCT_ACTION({ store_seller_id }, shop_name, silent)
      }
      reload={returnData}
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
    backgroundColor: RED_BL,
  },
  foot: { flex: 1, gap: SPACE.s },
  hint: { flexDirection: 'row', alignItems: 'center' },
  icon: { width: 26, height: 24, alignItems: 'flex-start' },
  text: { flex: 1 },
});
