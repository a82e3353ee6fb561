import type { BukalapakOrder, MarketplaceOrder } from '@/actions/ServiceFacade';
import { ic_bukalapak, ic_shopee } from '@/assets/marketplaces';
import { language } from '@/languages';
import {
  GREEN1,
  GREEN_LIGHT,
  IcBukalapak,
  IcShopee,
  IcTokopedia,
  IcTokopediaIndicator,
  PINK_BL,
  RED_LIGHT2,
  type Picture,
} from '@/theme';

/** What a list shows of an order. */
type OrderLooks = {
  picture?: string | null;
  number: string;
  shop?: string | null;
  status?: string | null;
  /** The order waits for the seller. */
  isUrgent?: boolean;
};

export type Market = {
  name: string;
  /** Of its main buttons. */
  color: string;
  savedColor: string;
  /** Of an order that is picked. */
  tint: string;
  /** Stands where an order, a product or a shop has no picture. */
  logo: Picture;
  /** Lies over the picture of a product. */
  badge: Picture;
  looksOf(order: MarketplaceOrder): OrderLooks;
};

const joined = (...parts: unknown[]) => parts.filter(Boolean).join(' - ');

export const BUKALAPAK: Market = {
  name: 'Bukalapak',
  color: PINK_BL,
  savedColor: PINK_BL,
  tint: RED_LIGHT2,
  logo: ic_bukalapak,
  badge: IcBukalapak,
  looksOf: (order: BukalapakOrder) => ({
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
  name: 'Shopee',
  color: '#ee4d2d',
  savedColor: GREEN1,
  tint: '#FDEAE6',
  logo: IcShopee,
  badge: ic_shopee,
  looksOf: ({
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
  name: 'Tokopedia',
  color: GREEN1,
  savedColor: GREEN1,
  tint: GREEN_LIGHT,
  logo: IcTokopedia,
  badge: IcTokopediaIndicator,
  looksOf: ({ logo, invoice_num, shop_name, status }) => ({
    picture: logo,
    number: invoice_num,
    shop: shop_name,
    status,
  }),
};
