import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import type { MarketplaceShop } from '@/actions/ServiceFacade';
import { Page, Problem, useOnce } from '@/components/SharedComponents';
import { language } from '@/languages';
import { IMG_NO_PRODUCT } from '@/theme';
import { formatWithLocale } from '@/utils';
import type { Market } from '../markets';
import { ShopSyncRow } from './ShopSyncRow';
import { SyncPeriod, type Days } from './SyncPeriod';

type Props = {
  market: Market;
  shops?: MarketplaceShop[];
  /** How many products the marketplace has told of. */
  countOf: (shop: MarketplaceShop) => number | string | undefined;
  /** The days whose orders or products are fetched can be chosen. */
  hasDays?: boolean;
  /** Has the service fetch what a shop holds. */
  onSync: (shop: MarketplaceShop, days: Days) => Promise<unknown>;
  /** Whether a shop is being fetched, for marketplaces that tell. */
  isSyncing?: (shop: MarketplaceShop) => boolean;
  /** Above the shops. */
  children?: ReactNode;
  foot?: (days: Days) => ReactNode;
};

/** The shops on a marketplace, each to be brought up to date. */
export function ShopSync({ market, shops = [], hasDays, ...props }: Props) {
  const [days, setDays] = useState(() => ({ start: formatWithLocale(), end: formatWithLocale() }));
  const [sync, isBusy] = useOnce((shop: MarketplaceShop) => props.onSync(shop, days));
  return (
    <Page foot={props.foot?.(days)}>
      {hasDays && <SyncPeriod days={days} onChange={setDays} color={market.color} />}
      {props.children}
      {shops.length === 0 && <Problem text={language.modGlobal.dataNotExist} picture={IMG_NO_PRODUCT} />}
      <View>
        {shops.map((shop) => (
          <ShopSyncRow
            key={shop.id}
            market={market}
            shop={shop}
            count={props.countOf(shop)}
            isSyncing={props.isSyncing?.(shop)}
            isBlocked={isBusy}
            onSync={() => void sync(shop)}
          />
        ))}
      </View>
    </Page>
  );
}
