import {
  blibliApi,
  lazadaApi,
  type BukalapakOrder,
  type MarketplaceApi,
  type MarketplaceOrder,
  type MarketplaceShop,
  type StandardApi,
} from '@/actions/ServiceFacade';
import { ic_bukalapak, ic_shopee } from '@/assets/marketplaces';
import { language } from '@/languages';
import {
  BLUE_LIGHT,
  GREEN1,
  GREEN_LIGHT,
  IcBlibli,
  IcBukalapak,
  IcLazada,
  IcShopee,
  IcTokopedia,
  IcTokopediaIndicator,
  PINK_BL,
  RED_BL,
  RED_LIGHT2,
  type Picture,
} from '@/theme';
import { bukalapakApi } from './bukalapak/api';

/** The display values of an order's list row. */
type OrderSummary = {
  picture?: string | null;
  number: string;
  shop?: string | null;
  status?: string | null;
  /** The order needs the seller's action. */
  isUrgent?: boolean;
};

export type Market = {
  /** Background of its main buttons. */
  color: string;
  savedColor: string;
  /** Background of a selected order. */
  tint: string;
  /** Fallback for a missing order, product or shop picture. */
  logo: Picture;
  /** Overlays a product's picture. */
  badge: Picture;
  summaryOf(order: MarketplaceOrder): OrderSummary;
};

/** A marketplace that uses the shared order menu, sync screens and bulk screens. */
export type ManagedMarket = Market & {
  /** Its route names differ from the others' in this prefix only. */
  prefix: 'BUKALAPAK' | 'BLIBLI' | 'LAZADA';
  api: MarketplaceApi;
  sync: {
    /** The banner shown while a shop's orders or products are being synced. */
    ordersText: `currently${'Bukalapak' | 'Blibli' | 'Lazada'}SyncAt`;
    productsText: `currently${'Bukalapak' | 'Blibli' | 'Lazada'}SyncProdAt`;
    bannerColor: string;
    canSyncAll?: boolean;
    productCount?: (shop: MarketplaceShop) => number | string;
  };
};

/** A marketplace that also uses the shared order list, order detail and pairing screen. */
export type StandardMarket = Omit<ManagedMarket, 'prefix' | 'api'> & {
  prefix: 'BLIBLI' | 'LAZADA';
  api: StandardApi;
};

const joined = (...parts: unknown[]) => parts.filter(Boolean).join(' - ');

export const BUKALAPAK: ManagedMarket = {
  prefix: 'BUKALAPAK',
  api: bukalapakApi,
  sync: {
    ordersText: 'currentlyBukalapakSyncAt',
    productsText: 'currentlyBukalapakSyncProdAt',
    bannerColor: RED_BL,
    canSyncAll: true,
    productCount: ({ total_product_bukalapak }) => total_product_bukalapak || 0,
  },
  color: PINK_BL,
  savedColor: PINK_BL,
  tint: RED_LIGHT2,
  logo: ic_bukalapak,
  badge: IcBukalapak,
  summaryOf: (order: BukalapakOrder) => ({
    picture: order.image,
    number: joined(order.invoice_num, order.package_id),
    shop: joined(
      order.shop_name || language.modMarketplace.noMerchant,
      order.product_type,
      order.delivery_type,
    ),
    status: order.status_desc,
    isUrgent: order.status === 'FP',
  }),
};

export const SHOPEE: Market = {
  color: '#ee4d2d',
  savedColor: GREEN1,
  tint: '#FDEAE6',
  logo: IcShopee,
  badge: ic_shopee,
  summaryOf: ({
    logo,
    invoice_num,
    status,
    ...order
  }: MarketplaceOrder & { shopee_shop_name?: string | null }) => ({
    picture: logo,
    number: invoice_num,
    shop: order.shopee_shop_name || order.shop_name,
    status,
  }),
};

export const TOKOPEDIA: Market = {
  color: GREEN1,
  savedColor: GREEN1,
  tint: GREEN_LIGHT,
  logo: IcTokopedia,
  badge: IcTokopediaIndicator,
  summaryOf: ({ logo, invoice_num, shop_name, status }) => ({
    picture: logo,
    number: invoice_num,
    shop: shop_name,
    status,
  }),
};

const standardSummary: Market['summaryOf'] = (order) => ({
  picture: order.image ?? order.logo ?? order.products?.[0]?.pictures,
  number: order.invoice_num || `#${order.id}`,
  shop: order.shop_name,
  status: order.status_desc || order.status,
});

export const BLIBLI: StandardMarket = {
  prefix: 'BLIBLI',
  api: blibliApi,
  sync: {
    ordersText: 'currentlyBlibliSyncAt',
    productsText: 'currentlyBlibliSyncProdAt',
    bannerColor: BLUE_LIGHT,
  },
  color: '#0095DA',
  savedColor: GREEN1,
  tint: BLUE_LIGHT,
  logo: IcBlibli,
  badge: IcBlibli,
  summaryOf: standardSummary,
};

const LAZADA_TINT = '#E7E8F5';

export const LAZADA: StandardMarket = {
  prefix: 'LAZADA',
  api: lazadaApi,
  sync: {
    ordersText: 'currentlyLazadaSyncAt',
    productsText: 'currentlyLazadaSyncProdAt',
    bannerColor: LAZADA_TINT,
  },
  color: '#0F146D',
  savedColor: GREEN1,
  tint: LAZADA_TINT,
  logo: IcLazada,
  badge: IcLazada,
  summaryOf: standardSummary,
};
