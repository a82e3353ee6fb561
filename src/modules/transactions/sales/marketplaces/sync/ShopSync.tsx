/*
 * Lays out a sync screen: an optional date range, the caller's content, the shops and an optional
 * foot. It owns the chosen days and the lock on the rows, while the caller does the syncing and
 * says which shops are busy. Rows and foot get the same days, so both kinds of sync cover the same
 * range.
 */
import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import type { MarketplaceShop, SyncDays } from '@/actions/ServiceFacade';
import { Page, EmptyOrError, useSingleFlight, useToday } from '@/components/SharedComponents';
import { language } from '@/languages';
import { IMG_NO_PRODUCT } from '@/theme';
import type { Market } from '../markets';
import { ShopSyncRow } from './ShopSyncRow';
import { SyncPeriod } from './SyncPeriod';

type Props = {
  market: Market;
  shops?: MarketplaceShop[];
  /** The shop's product count, where the marketplace has one. */
  countOf?: (shop: MarketplaceShop) => number | string | undefined;
  /** Shows the date range picker. */
  hasDays?: boolean;
  onSync: (shop: MarketplaceShop, days: SyncDays) => Promise<unknown>;
  isSyncing?: (shop: MarketplaceShop) => boolean;
  /** Above the shops. */
  children?: ReactNode;
  foot?: (days: SyncDays) => ReactNode;
};

/** A marketplace's shops, each with a sync button. */
export function ShopSync({ market, shops = [], hasDays, ...props }: Props) {
  const today = useToday();
  // The state stays undefined until the user picks a range, so the default is worked out on each
  // render and follows `today`. After a pick, the range stays as chosen.
  const [days = { start: today, end: today }, setDays] = useState<SyncDays>();
  // One lock serves all rows: while a shop's `onSync` is pending, `isBusy` disables the buttons of
  // the others too.
  const [sync, isBusy] = useSingleFlight((shop: MarketplaceShop) => props.onSync(shop, days));
  return (
    <Page foot={props.foot?.(days)}>
      {hasDays && <SyncPeriod days={days} onChange={setDays} color={market.color} />}
      {props.children}
      {shops.length === 0 && <EmptyOrError text={language.modGlobal.dataNotExist} picture={IMG_NO_PRODUCT} />}
      <View>
        {shops.map((shop) => (
          <ShopSyncRow
            key={shop.id}
            market={market}
            shop={shop}
            count={props.countOf?.(shop)}
            isSyncing={props.isSyncing?.(shop)}
            isBlocked={isBusy}
            onSync={() => void sync(shop)}
          />
        ))}
      </View>
    </Page>
  );
}
