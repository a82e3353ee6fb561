import { Image } from 'expo-image';
import type { ComponentProps } from 'react';
import type { Icon } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { BLACK, GREEN2, IcNotifIn, ORANGE_DARK, PRIMARY_COLOR, RED_DARK } from '@/theme';
import type { NotificationEntry, NoticeFilter } from './notices';

type HomeScreen = 'SALES_SCREEN' | 'CUSTOMER_SUPPLIERS_SCREEN' | 'REPORT_SCREEN';

type NoticeKind = {
  /** Defaults to the product photo. */
  icon?: ComponentProps<typeof Icon>;
  /** Defaults to the notice's message. */
  title?: (notice: NotificationEntry) => string | null | undefined;
  hasTime?: boolean;
  badge?: (notice: NotificationEntry) => { text: string; color: string };
  /** Navigates to the related screen. */
  go?: (notice: NotificationEntry) => void;
  /** The drawer screen or stock document that `go` opens, if the user has the right. */
  screen?: HomeScreen;
  document?: { module: string; isDraft?: boolean };
  /** The sub-list that a summary row opens. */
  opens?: SubList;
};

export type SubList = Extract<NoticeFilter, 'lowProd' | 'outProd' | 'lowVariantProd' | 'outVariantProd'>;

const LOW = ORANGE_DARK;
const OUT = RED_DARK;
const low = () => ({ text: language.modGlobal.low, color: LOW });
const out = () => ({ text: language.modGlobal.outOfStockSimple, color: OUT });

const quantity =
  (
    word: 'pending' | 'incoming' | 'remaining',
    field: 'total_qty_difference' | 'total_qty_send',
    color: string,
  ) =>
  ({ details }: NotificationEntry) => ({
    text: `${language.modGlobal[word]} ${details?.[field] || 0}`,
    color,
  });

const stockIn = { customIcon: () => <Image source={IcNotifIn} style={{ width: 24, height: 24 }} /> };

const inDrawer = (screen: HomeScreen) => ({
  screen,
  go: () => NavigationService.navigate('DASHBOARD_NAVIGATOR', { screen }),
});

export const toReport = (notificationParams: 'product-expired' | 'product-warning') => () =>
  NavigationService.navigate('DASHBOARD_NAVIGATOR', {
    screen: 'REPORT_SCREEN',
    params: { notificationParams },
  });

const toProduct =
  (tab: { goToTabVariant?: true } = {}) =>
  ({ details }: NotificationEntry) =>
    NavigationService.navigate('PRODUCT_NAVIGATOR', {
      screen: 'PRODUCT_DETAIL_SCREEN',
      params: { id: details?.product_id ?? '', title: details?.product_name ?? '', ...tab },
    });

type Document = `INVENTORY_${'INCOMING_DETAIL' | 'INCOMING_VIEW' | 'OUTSTANDING_VIEW'}_SCREEN`;

const toDocument =
  (screen: Document, title: () => string) =>
  ({ id }: NotificationEntry) =>
    NavigationService.navigate('INVENTORY_NAVIGATOR', { screen, params: { id, title: title() } });

const product: NoticeKind = { title: ({ details }) => details?.product_name, hasTime: true, go: toProduct() };
const variant: NoticeKind = {
  title: ({ details }) => details?.item_name,
  go: toProduct({ goToTabVariant: true }),
};

const KINDS: Record<string, NoticeKind> = {
  openorder: { icon: { name: 'shopping-cart', color: PRIMARY_COLOR }, ...inDrawer('SALES_SCREEN') },
  customer: { icon: { name: 'smile', color: PRIMARY_COLOR }, ...inDrawer('CUSTOMER_SUPPLIERS_SCREEN') },
  expired_stock: {
    icon: { name: 'insert-chart-outlined', source: 'mi', color: PRIMARY_COLOR },
    badge: () => ({ text: language.stock, color: BLACK }),
    screen: 'REPORT_SCREEN',
    go: toReport('product-expired'),
  },
  pending_received_stock_in: {
    icon: stockIn,
    hasTime: true,
    badge: quantity('pending', 'total_qty_difference', GREEN2),
    document: { module: 'stock_in', isDraft: true },
    go: toDocument('INVENTORY_INCOMING_DETAIL_SCREEN', () => language.modInventory.addIncomeStock),
  },
  posted_received_stock_in: {
    icon: stockIn,
    hasTime: true,
    badge: quantity('incoming', 'total_qty_send', GREEN2),
    document: { module: 'stock_in' },
    go: toDocument('INVENTORY_INCOMING_VIEW_SCREEN', () => language.modInventory.detailIncomingStock),
  },
  outstanding_stock_transferred: {
    icon: { name: 'truck', color: LOW },
    hasTime: true,
    badge: quantity('remaining', 'total_qty_difference', LOW),
    document: { module: 'stock_outstanding' },
    go: toDocument('INVENTORY_OUTSTANDING_VIEW_SCREEN', () => language.modGlobal.outstandingStockDetail),
  },
  running_low_product_stock: { ...product, badge: low },
  runs_out_product_stock: { ...product, badge: out },
  running_low_product_variant_stock: variant,
  runs_out_product_variant_stock: variant,
  staff_inventory: {
    title: ({ staff_name, message }) => (staff_name ? `${staff_name}, ${message}` : message),
    hasTime: true,
    badge: ({ note, tipe_name }) => ({ text: note || '-', color: tipe_name?.includes('Out') ? OUT : LOW }),
  },
  productSingleOut: { badge: out, opens: 'outProd' },
  productSingleLow: { badge: low, opens: 'lowProd' },
  productVariantSingleOut: { badge: out, opens: 'outVariantProd' },
  productVariantSingleLow: { badge: low, opens: 'lowVariantProd' },
};

export const noticeKindOf = ({ tipe }: NotificationEntry): NoticeKind =>
  KINDS[tipe] ?? { icon: { name: 'circle' } };
