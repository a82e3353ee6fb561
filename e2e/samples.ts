import type {} from '@/navigation/types';
import type { NavigatorName, ScreenName, ScreenParams } from '@/services/NavigationService';

/** Reads from the service, as the opener has done. */
type Ask = (path: string) => Promise<any>;
type Sample<Params> = Partial<Params> | ((ask: Ask) => Promise<Partial<Params>>);

type Samples = {
  [Navigator in NavigatorName]?: {
    [Screen in ScreenName<Navigator>]?: Sample<NonNullable<ScreenParams<Navigator, Screen>>>;
  };
};

/** Their records stay open, and other screens work on them. */
export const openedFirst = [{ navigator: 'PRODUCT_NAVIGATOR', name: 'PRODUCT_DETAIL_SCREEN' }];

/** The first record of a list, as its own page shows it. */
const first = async (ask: Ask, path: string) => ask(`${path}/${(await ask(`${path}?per_page=1`))[0].id}`);

const openOrder = (ask: Ask) => first(ask, '/openorder');

/** A stock document with one of its lines. */
const line =
  (path: string, lines = 'items') =>
  async (ask: Ask) => ({ item: (await ask(path))[lines][0] });

const americano = { id: 8, name: 'Americano House Blend', sku: 'CUP-0008', sell_price_pos: 27000 };

/** What the openers of screens hand over, for the screens that show nothing without it. Functions can't travel. */
const samples: Samples = {
  PRODUCT_NAVIGATOR: {
    EDIT_PRODUCT_SCREEN: { id: 8 },
    COPY_PRODUCT_SCREEN: americano,
    COPY_PRODUCT_FRANCHISOR_SCREEN: americano,
    PRODUCT_DETAIL_SCREEN: { id: 8, title: 'Americano House Blend' },
    EDIT_UNIT_SCREEN: async (ask) => ({ item: (await ask('/productuom2?product_id=8'))[0].uoms[0] }),
    HISTORY_BUY_PRICES_SCREEN: { id: 801 },
    EDIT_SPESIFICATION_SCREEN: {
      index: 0,
      item: { id: 8, name: 'Asal', detail: { value: 'Indonesia' } },
      specifications: [{ id: 1, name: 'Asal' }],
    },
    EDIT_SERI_SCREEN: { index: 0, item: { id: 1, serial_no: 'SN-0001' }, variants: [] },
    EDIT_ORDER_NOTES_SCREEN: { index: 0, notes: ['Less sugar'], item: 'Less sugar' },
  },
  TRANSACTION_NAVIGATOR: {
    DETAIL_TRANSACTION_SCREEN: (ask) => first(ask, '/inextrans'),
    DETAIL_TRANSACTION_TYPE_SCREEN: (ask) => first(ask, '/inextranstype'),
    DETAIL_ORDER_SCREEN: async (ask) => ({ title: 'Order', ...(await openOrder(ask)) }),
    ORDER_PAYMENT_SCREEN: openOrder,
    CHANGE_DROPSHIP_SCREEN: openOrder,
    CHANGE_SHIPPING_DESTINATION_SCREEN: openOrder,
    CHANGE_SHIPPING_STATUS_SCREEN: openOrder,
    DETAIL_RETURN_ORDER_SCREEN: { id: 1, title: 'SR-1001' },
    DETAIL_PURCHASE_SCREEN: async (ask) => ({ title: 'Purchase', ...(await first(ask, '/openpurchase')) }),
    EDIT_PURCHASE_PRODUCT_SCREEN: async (ask) => {
      const [line] = (await first(ask, '/openpurchase')).orderitems;
      return { ...line, title: line.product_name };
    },
    DETAIL_PURCHASE_RETURN_SCREEN: { id: 1, title: 'PR-1001' },
    RETURN_PURCHASE_ADD_ITEM_SCREEN: async (ask) => {
      const [line] = (await first(ask, '/purchasereturn')).returnitems;
      return { ...line, title: line.product_name, edit: true };
    },
    ADD_RETURN_ORDER_PRODUCT_SCREEN: async (ask) => ({
      returnable_items: await ask('/salesreturn/returnableItems?id=1'),
    }),
    EDIT_ORDER_PRODUCT_SCREEN: async (ask) => {
      const order = await openOrder(ask);
      return { ...order.orderitems[0], order };
    },
    EDIT_RETURN_ORDER_PRODUCT_SCREEN: async (ask) => {
      const retur = await first(ask, '/salesreturn');
      return { ...retur.returnitems[0], retur };
    },
  },
  CUSTOMER_SUPPLIER_NAVIGATOR: {
    CUSTOMER_DETAIL_SCREEN: async (ask) => ({ title: 'Customer', ...(await first(ask, '/customer')) }),
    CUSTOMER_METER_DETAIL_SCREEN: async (ask) => ({
      title: 'Rating',
      ...(await first(ask, '/customersatisfaction')),
    }),
    SUPPLIER_DETAIL_SCREEN: async (ask) => ({ title: 'Supplier', ...(await first(ask, '/supplier')) }),
  },
  SETTLEMENT_NAVIGATOR: {
    DETAIL_SETTLEMENT_SCREEN: (ask) => first(ask, '/settlement'),
    DETAIL_SETTLEMENT_PAYMENT_SCREEN: async (ask) => {
      const settlement = await first(ask, '/settlement');
      return { ...settlement.details[0], settlement };
    },
    DETAIL_SETTLEMENT_SALES_SCREEN: async (ask) => (await ask('/settlement/selforder'))[0],
    DETAIL_SETTLEMENT_BANK_ACCOUNT_SCREEN: async (ask) => ({
      settlementAccount: await ask('/settlement/account'),
    }),
    ADENDUM_PREVIEW_SETTLEMENT_SCREEN: async (ask) => ({
      image: (await ask('/settlement/account/addendumexample')).image_lg,
    }),
  },
  JOIN_PARTNER_NAVIGATOR: {
    JOIN_PARTNER_DETAIL_SCREEN: { title: 'Partner', data: { store_id: 900, name: 'Warung Bu Tini' } },
  },
  INVENTORY_NAVIGATOR: {
    INVENTORY_MOVEMENT_DETAIL_SCREEN: async (ask) => {
      const ever = { startDate: '2000-01-01', endDate: '2099-12-31' };
      const period = `start_date=${ever.startDate}&end_date=${ever.endDate}`;
      const [most] = await ask(`/stockmovement?${period}&sort_column=sum_incoming_qty&sort_type=desc`);
      return { ...most, ...ever, title: most.product_name };
    },
    INVENTORY_INCOMING_DETAIL_SCREEN: { id: 18 },
    INVENTORY_INCOMING_DETAIL_PRODUCT_SCREEN: line('/stockinouts/18'),
    INVENTORY_OUTGOING_DETAIL_SCREEN: { id: 20 },
    INVENTORY_OUTGOING_DETAIL_PRODUCT_SCREEN: line('/stockinouts/20'),
    INVENTORY_PRODUCTION_DETAIL_SCREEN: { id: 15 },
    INVENTORY_PRODUCTION_DETAIL_PRODUCT_SCREEN: line('/stockinouts/15'),
    INVENTORY_OPNAME_DETAIL_SCREEN: { id: 5 },
    INVENTORY_OPNAME_DETAIL_PRODUCT_SCREEN: line('/stockopname/5'),
    INVENTORY_SCAN_BARCODE: { stock_opname_id: 5 },
    INVENTORY_INCOMING_VIEW_SCREEN: { id: 16 },
    INVENTORY_INCOMING_VIEW_PRODUCT_SCREEN: line('/stockinouts/16'),
    INVENTORY_OUTGOING_VIEW_SCREEN: { id: 2 },
    INVENTORY_OUTGOING_VIEW_PRODUCT_SCREEN: line('/stockinouts/2'),
    INVENTORY_PRODUCTION_VIEW_SCREEN: { id: 15 },
    INVENTORY_PRODUCTION_VIEW_PRODUCT_SCREEN: line('/stockinouts/15'),
    INVENTORY_OPNAME_VIEW_SCREEN: { id: 4 },
    INVENTORY_OPNAME_VIEW_PRODUCT_SCREEN: line('/stockopname/4'),
    INVENTORY_OUTSTANDING_VIEW_SCREEN: { id: 7003 },
    INVENTORY_OUTSTANDING_VIEW_PRODUCT_SCREEN: line('/stockinoutstransfer/7003', 'itemsref'),
  },
  NOTIFICATION_NAVIGATOR: {
    EDIT_EMAIL_NOTIFICATION_TEMPLATE_SCREEN: {
      id: 5,
      title: 'Pesanan dibatalkan',
      email_notify_type_id: 5,
      email_notify_type_name: 'Pesanan dibatalkan',
    },
    EDIT_SMS_NOTIFICATION_TEMPLATE_SCREEN: {
      id: 9,
      title: 'Struk digital',
      sms_notify_type_name: 'Struk digital',
    },
  },
  BRANCH_NAVIGATOR: {
    BRANCH_DETAIL_SCREEN: {
      branch: {
        id: 102,
        name: 'Kopi Senja Bandung',
        url_id: 'kopi-senja-bandung',
        centralized_crm: 1,
        centralized_product_price: 0,
      },
    },
  },
};

/** The params with which a test opens a screen. */
export async function sampleFor(ask: Ask, navigator: string, name: string): Promise<object | undefined> {
  const sample = (samples as Record<string, Record<string, Sample<object>> | undefined>)[navigator]?.[name];
  return typeof sample === 'function' ? sample(ask) : sample;
}
