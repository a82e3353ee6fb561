/*
 * Supplies the route params needed to open a screen directly, without first passing through the
 * screens that normally lead to it. A table keyed by navigator and then by screen holds either
 * literal params or a function that builds them from responses fetched through the caller's `ask`.
 * `sampleFor` looks up an entry and resolves it, while `storeFor` names the store the route should
 * be opened in. The small helpers above the table fetch records that several entries share or that
 * need reshaping. Nothing is cached, so resolving an entry repeats its requests, and the literal
 * ids and list positions rely on the data behind `ask` containing matching records.
 */
import type {} from '@/navigation/types';
import type { NavigatorName, ScreenName, ScreenParams } from '@/services/NavigationService';
import { addDays, toDate } from '../local-service/engine/dates';

/** Reads from the service, as the opening screen would have. */
type Ask = (path: string) => Promise<any>;
/**
 * `Partial` lets an entry give just some of a screen's params, so the compiler won't report one
 * that was left out. The function form defers its requests until the entry is resolved. Since
 * `ask` yields `any`, fields read from a response are not type-checked either.
 */
type Sample<Params> = Partial<Params> | ((ask: Ask) => Promise<Partial<Params>>);

/** These screens are in a stack nested in a route of the POS settings. */
type DeliveryPrices = NonNullable<ScreenParams<'POS_NAVIGATOR', 'FOOD_DELIVERY_SCREEN'>>;

/**
 * Both levels are optional, so a screen may go without an entry and then resolves to undefined.
 * Keys and literal values are checked against the navigator types, and `NonNullable` strips the
 * undefined from params that a route declares as optional.
 */
type Samples = {
  [Navigator in NavigatorName]?: {
    [Screen in ScreenName<Navigator>]?: Sample<NonNullable<ScreenParams<Navigator, Screen>>>;
  };
} & {
  /**
   * This half of the intersection lets pages of the nested stack be listed directly under
   * `POS_NAVIGATOR`, beside the navigator's own screens, instead of inside a wrapping `{ screen,
   * params }` object.
   */
  POS_NAVIGATOR?: {
    /**
     * `Extract` picks the union member whose `screen` is this page, so each page is checked
     * against its own params and not against those of the whole union.
     */
    [Page in DeliveryPrices['screen']]?: Sample<Extract<DeliveryPrices, { screen: Page }>['params']>;
  };
};

/** Opened before the others, whose screens work on the record that these load. */
export const openedFirst = [{ navigator: 'PRODUCT_NAVIGATOR', name: 'PRODUCT_DETAIL_SCREEN' }];

/** The detail response for the first record of a list. */
const first = async (ask: Ask, path: string) => ask(`${path}/${(await ask(`${path}?per_page=1`))[0].id}`);

/**
 * Shared by the four phone verification entries, which therefore open with the same number and
 * make no request.
 */
const newcomer = { phone: '+6281311112222' };

/**
 * `first` makes two requests here: `/openorder?per_page=1` for the list, then `/openorder/<id>`
 * with the id of its first row. The path must carry no query of its own, because both suffixes are
 * appended to it. An empty list rejects, as `id` is then read from undefined.
 */
const openOrder = (ask: Ask) => first(ask, '/openorder');

/** A stock document with one of its lines. */
const line =
  (path: string, lines = 'items') =>
  async (ask: Ask) => ({ item: (await ask(path))[lines][0] });

/** A packet with its products, as the packet's detail screen passes them. */
async function packet(ask: Ask) {
  // The detail response is needed whole as well as in parts: callers pass it on as `dataMaster`
  // next to the product list derived from it.
  const dataMaster = await first(ask, '/productcombo');
  // Each part keeps its own fields, gains a `name` copied from `product_name`, and has its
  // `children` wrapper replaced by the array inside. `children` must come after the spread or the
  // wrapper would overwrite the array. A part without a `children` object makes this throw.
  const commudity = dataMaster.items.data.map((part: any) => ({
    ...part,
    name: part.product_name,
    children: part.children.data,
  }));
  return { dataMaster, commudity };
}

/**
 * The title stands before the spread, so it is a default: a `title` field in the employee record
 * would replace it. Entries that put the title after the spread force it instead.
 */
const employee = async (ask: Ask) => ({ title: 'Employee', ...(await first(ask, '/attendance/employee')) });
/**
 * The detail response itself serves as the params of the four presence entries, with no title
 * added.
 */
const presence = (ask: Ask) => first(ask, '/attendance/presence');

/**
 * An empty list doesn't fail here: `targetMarker` just becomes undefined, because nothing is read
 * from the missing element.
 */
const deliveryService = async (ask: Ask) => ({
  title: 'GoFood',
  targetMarker: (await ask('/ojekonlinemarking'))[0],
});

/**
 * Literal params for the two copy screens. The id is the same 8 that the product detail entry and
 * many other product entries use, so changing it here alone would make them refer to different
 * products.
 */
const americano = { id: 8, name: 'Americano House Blend', sku: 'CUP-0008', sell_price_pos: 27000 };

/**
 * Takes the first row whose `status_added` is 'A'; with statuses 'B', 'A', 'A' that is the second
 * row. At least one such row must exist, since the title is read from the result and a failed
 * `find` gives undefined.
 */
const outlet = async (ask: Ask) => {
  const dataOutlet = (await ask('/franchise/franchisor/dashboard')).find(
    (row: any) => row.status_added === 'A',
  );
  return { title: dataOutlet.name, dataOutlet };
};
/**
 * One object shared by several dashboard entries. Those that need another title spread it into a
 * new object, which leaves this one unchanged for the rest.
 */
const ranking = { title: 'Outlets', periodFormat: 'last_thirty_days' };

/**
 * The fixed fields follow the spread so that they win over fields of the same name in the variant
 * record. The product in the query and `productId` must stay the same number, or the screen would
 * get a variant of one product under the id of another.
 */
const variant = async (ask: Ask) => ({
  ...(await ask('/productvariants?product_id=3'))[0],
  productId: 3,
  title: 'Reguler',
  variantTypes: { Ukuran: ['Reguler'] },
});

/**
 * Passes one whole material group, the first of product 3. The response is an object holding
 * `material_groups`, not a list, so the index applies to that field.
 */
const ingredients = async (ask: Ask) => ({
  productId: 3,
  ingredsGroup: (await ask('/productmaterials?product_id=3')).material_groups[0],
});
/**
 * Goes one level below `ingredients`, to the first material of the same group. Only the material's
 * fields are spread, so `productId` has to be added again. A group without materials leaves
 * `productId` as the sole param.
 */
const ingredient = async (ask: Ask) => ({
  ...(await ingredients(ask)).ingredsGroup.materials[0],
  productId: 3,
});

/** A courier that the store prices itself. */
const ownCourier = async (ask: Ask) =>
  (await ask('/shippings/domestic')).find((courier: any) => courier.is_custom === 1);

/**
 * Turns the first row of a weekly schedule into params, titled with its own `day_name`. Working
 * hours and delivery times share it because both paths return rows of that form.
 */
const day = async (ask: Ask, path: string) => {
  // This local `first` shadows the helper of the same name, which can't be called inside this
  // function. On an empty list the spread below would be harmless, but reading `day_name` throws.
  const [first] = await ask(path);
  return { ...first, title: first.day_name };
};

/**
 * Passes the store response whole, because the screens work on its nested `group_menu`. The other
 * GrabFood entries build on this result and add the part of the menu they open.
 */
const inPartnerStore = async (ask: Ask) => ({
  title: 'GrabFood',
  grabFoodStore: await ask('/grabfood-store'),
});

/**
 * `activeGroupMenu` is the same object as the first element of `grabFoodStore.group_menu`, not a
 * copy, so both params describe one section until they are serialized.
 */
async function partnerSection(ask: Ask) {
  const opened = await inPartnerStore(ask);
  return { ...opened, activeGroupMenu: opened.grabFoodStore.group_menu[0] };
}

/**
 * The outer call only fixes the path while the table is being built; the request waits until the
 * returned function receives `ask`. `marketLine`, `marketOrder`, `marketing`, `picture` and
 * `training` are curried in the same way.
 */
const syncedShops = (path: string) => async (ask: Ask) => ({ listStore: await ask(path) });
/**
 * Takes the first order and its first product from a single response, so the pair belongs
 * together. The order list must not be empty, as `products` is read from its first element.
 */
const marketLine = (path: string) => async (ask: Ask) => {
  const [dataOrder] = await ask(path);
  return { dataOrder, itemPair: dataOrder.products[0] };
};
/**
 * Unlike `marketLine`, this tolerates an empty list: `dataOrder` is then undefined and the title
 * is still passed.
 */
const marketOrder = (path: string) => async (ask: Ask) => ({
  title: 'Order details',
  dataOrder: (await ask(path))[0],
});

/**
 * The path, 'franchisor' or 'outletfranchisee', selects whose materials are read, and the first
 * document becomes `item`.
 */
const marketing = (path: string) => async (ask: Ask) => {
  // The response's `outlet` is renamed because `outlet` is already the name of a helper above.
  const { franchisor, outlet: franchisee } = await ask(`/franchise/${path}/marketing-materials`);
  // The documents sit under one of two keys, depending on whose materials were asked for. `??`
  // falls back only when `franchisor` is null or undefined, so an empty object there would still
  // be chosen.
  return { item: (franchisor ?? franchisee).marketing_document[0] };
};
/**
 * `marketing(path)` returns a function, which is called at once with `ask`. The address of the
 * document's first media file is then wrapped as `{ source: { uri } }`, the form of an image
 * source in React Native.
 */
const picture = (path: string) => async (ask: Ask) => ({
  item: { source: { uri: (await marketing(path)(ask)).item.media[0].media } },
});
/**
 * Selects the first training document of the given kind. Without a match `item` is undefined,
 * which the edit entries pass on, while the preview entry fails because it reads `source` from it.
 */
const training = (kind: 'img' | 'pdf' | 'link') => async (ask: Ask) => {
  const { franchisor } = await ask('/franchise/franchisor/trainee-materials');
  return { item: franchisor.trainee_document.find((item: any) => item.document_type === kind) };
};

/**
 * The choices passed to both site navigation screens, so that adding and editing offer the same
 * list. The banner slide entry refers to 'HOM' by its id.
 */
const linkTypes = [
  { id: 'HOM', value: 'Home' },
  { id: 'PAG', value: 'Web page' },
];

/** Sample route params for the screens that need them. Callbacks are omitted: they can't be serialized. */
const samples: Samples = {
  PRODUCT_NAVIGATOR: {
    FORM_GROUP_PRODUCT_SCREEN: async (ask) => ({ groups: await ask('/productgroup') }),
    // One response supplies both the child being edited and the list of groups, so the child is
    // certain to occur in that list. The first group needs at least one child for its fields to be
    // filled in.
    EDIT_GROUP_PRODUCT_SCREEN: async (ask) => {
      const groups = await ask('/productgroup');
      return { ...groups[0].children[0], parent: false, groups };
    },
    EDIT_ADDONS_PRODUCT_SCREEN: (ask) => first(ask, '/productaddon'),
    TAB_DETAIL_PACKET_PRODUCT_SCREEN: (ask) => first(ask, '/productcombo'),
    COPY_PACKET_PRODUCT_SINGLE_SCREEN: (ask) => first(ask, '/productcombo'),
    // This screen takes the packet wrapped in `dataFetch`, whereas the copy screen above takes the
    // same response as its params directly.
    EDIT_PACKET_PRODUCT_SINGLE_SCREEN: async (ask) => ({ dataFetch: await first(ask, '/productcombo') }),
    FORM_COMMUDITY_PACKET_SCREEN: packet,
    // Hands over the list built by `packet` under another key, `commudity_expand`, which is the
    // name this screen's params use.
    EDIT_COMMUDITY_PACKET_SCREEN: async (ask) => {
      const { dataMaster, commudity } = await packet(ask);
      return { dataMaster, commudity_expand: commudity };
    },
    // Lays the fields of the packet's second product over the packet params, then forces `parent`
    // to true. With fewer than two products index 1 is undefined, and spreading that adds nothing,
    // so only the packet params and `parent` remain.
    EDIT_COMMUDITY_PACKET_SINGLE_SCREEN: async (ask) => {
      const opened = await packet(ask);
      return { ...opened, ...opened.commudity[1], parent: true };
    },
    EDIT_PRODUCT_SCREEN: { id: 8 },
    EDIT_PRODUCT_FRANCHISOR_SCREEN: { id: 8 },
    ADD_UNIT_SCREEN: { productId: 8 },
    ADD_SERI_SCREEN: { productId: 8 },
    ADD_SPESIFICATION_SCREEN: { productId: 8 },
    ADD_ORDER_NOTES_SCREEN: { productId: 8, notes: [] },
    INGREDIENTS_FORM_SCREEN: { productId: 8 },
    COPY_PRODUCT_SCREEN: americano,
    COPY_PRODUCT_FRANCHISOR_SCREEN: americano,
    PRODUCT_DETAIL_SCREEN: { id: 8, title: 'Americano House Blend' },
    // The response is a list with one row per product, each holding its units in `uoms`. The first
    // unit is opened and marked as the base one.
    EDIT_UNIT_SCREEN: async (ask) => ({
      productId: 8,
      item: (await ask('/productuom2?product_id=8'))[0].uoms[0],
      isBase: true,
    }),
    HISTORY_BUY_PRICES_SCREEN: { id: 801 },
    EDIT_SPESIFICATION_SCREEN: {
      productId: 8,
      index: 0,
      item: { id: 8, name: 'Asal', detail: { value: 'Indonesia' } },
      specifications: [{ id: 1, name: 'Asal' }],
    },
    EDIT_SERI_SCREEN: { index: 0, item: { id: 1, serial_no: 'SN-0001' }, variants: [] },
    VARIANT_FORM_SCREEN: { productId: 8, variantTypes: { Ukuran: ['Reguler'] }, variants: [] },
    VARIANT_FORM_FRANCHISOR_SCREEN: { productId: 8, variantTypes: { Ukuran: ['Reguler'] }, variants: [] },
    VARIANT_EDIT_SCREEN: variant,
    VARIANT_EDIT_FRANCHISOR_SCREEN: variant,
    VARIANT_EDIT_FRANCHISEE_SCREEN: variant,
    VARIANT_SORT_SCREEN: async (ask) => ({
      productId: 3,
      title: 'Sort',
      variants: await ask('/productvariants?product_id=3'),
    }),
    INGREDIENTS_FORM_FRANCHISOR_SCREEN: ingredient,
    INGREDIENTS_FORM_FRANCHISEE_SCREEN: ingredient,
    INGREDIENTS_GROUP_FRANCHISOR_SCREEN: ingredients,
    INGREDIENTS_GROUP_FRANCHISEE_SCREEN: ingredients,
    // Here the title and `productId` follow the spread and so override the tier's own values. The
    // list row is used as it is, without a second request for the detail.
    PRICE_TIERS_FORM_SCREEN: async (ask) => ({
      ...(await ask('/productpricetiers?per_page=1'))[0],
      title: 'Price tier',
      productId: 8,
    }),
    EDIT_BRAND_SCREEN: { id: 1, name: 'Senja', comission_pct: 2.5 },
    FORM_SPECIFICATION_PRODUCT_SCREEN: { specifications: [{ id: 1, name: 'Asal' }] },
    EDIT_SPECIFICATION_PRODUCT_SCREEN: { id: 7, name: 'Masa simpan', parent: true, specifications: [] },
    EDIT_ORDER_NOTES_SCREEN: { productId: 8, index: 0, notes: ['Less sugar'], item: 'Less sugar' },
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
    PURCHASE_PAYMENT_SCREEN: (ask) => first(ask, '/openpurchase'),
    RETURN_PAYMENT_SCREEN: { id: 1 },
    // Opens the first line of the first purchase. The line has no title of its own to rely on, so
    // the product name is used; a purchase without lines rejects at that read.
    EDIT_PURCHASE_PRODUCT_SCREEN: async (ask) => {
      const [line] = (await first(ask, '/openpurchase')).orderitems;
      return { ...line, title: line.product_name };
    },
    DETAIL_PURCHASE_RETURN_SCREEN: { id: 1, title: 'PR-1001' },
    // Like the purchase line above, but taken from a purchase return, where the lines are in
    // `returnitems`. `edit: true` is added because the same screen also serves for adding an item.
    RETURN_PURCHASE_ADD_ITEM_SCREEN: async (ask) => {
      const [line] = (await first(ask, '/purchasereturn')).returnitems;
      return { ...line, title: line.product_name, edit: true };
    },
    ADD_RETURN_ORDER_PRODUCT_SCREEN: { return_id: 1 },
    // The line's fields become the params and the order it came from is attached as `order`.
    // Keeping the order in a variable avoids a second pair of requests and guarantees that the two
    // match.
    EDIT_ORDER_PRODUCT_SCREEN: async (ask) => {
      const order = await openOrder(ask);
      return { ...order.orderitems[0], order };
    },
    EDIT_RETURN_ORDER_PRODUCT_SCREEN: async (ask) => {
      const retur = await first(ask, '/salesreturn');
      const [line] = retur.returnitems;
      return { ...line, title: line.product_name, retur };
    },
  },
  CUSTOMER_SUPPLIER_NAVIGATOR: {
    // The customer goes under `item` here, while the customer detail entry spreads the same
    // response into the params.
    DEPOSIT_CUSTOMER_SCREEN: async (ask) => ({ item: await first(ask, '/customer') }),
    DETAIL_DEPOSIT_CUSTOMER_SCREEN: {
      item: { transaction_no: 'DP-1001', transaction_type: 'D', deposit_amount: 100000, expired_status: '0' },
    },
    CUSTOMER_DETAIL_SCREEN: async (ask) => ({ title: 'Customer', ...(await first(ask, '/customer')) }),
    CUSTOMER_METER_DETAIL_SCREEN: async (ask) => ({
      title: 'Rating',
      ...(await first(ask, '/customersatisfaction')),
    }),
    SUPPLIER_DETAIL_SCREEN: async (ask) => ({ title: 'Supplier', ...(await first(ask, '/supplier')) }),
  },
  FOOD_DELIVERY_NAVIGATOR: {
    GRAB_FOOD_MAIN_SCREEN: { title: 'GrabFood' },
    GRAB_FOOD_ADD_SECTION_SCREEN: inPartnerStore,
    GRAB_FOOD_EDIT_MENU_SCREEN: partnerSection,
    // Follows the first branch at each level: section, category, menu. The category and menu are
    // parts of the `grabFoodStore` passed with them, and `linkProduct` repeats the menu's `detail`
    // as a param of its own.
    GRAB_FOOD_EDIT_ITEM_SCREEN: async (ask) => {
      const { grabFoodStore, activeGroupMenu } = await partnerSection(ask);
      const [category] = activeGroupMenu.categories;
      const [menu] = category.menus;
      return { title: 'Edit item', modeAdd: false, grabFoodStore, category, menu, linkProduct: menu.detail };
    },
    // The inner `params` key is one of this screen's own params, so the menu is deliberately one
    // level deeper than in the other entries.
    GRAB_FOOD_PRICE_SCREEN: async (ask) => {
      const { activeGroupMenu } = await partnerSection(ask);
      return { title: 'GrabFood price', params: { menu: activeGroupMenu.categories[0].menus[0] } };
    },
    GRAB_FOOD_INTEGRATION_WIZARD_SCREEN: { title: 'GrabFood', existing_grab: false, activation_id: null },
    GRAB_FOOD_WIZARD_SCREEN: inPartnerStore,
    GRAB_FOOD_PERIOD_SCREEN: {
      title: 'Monday',
      stagingDay: { day_id: 2, day_ids: [{ start_time: '08:00', end_time: '12:00' }] },
    },
    GRAB_FOOD_ADD_ON_SCREEN: inPartnerStore,
    GRAB_FOOD_ADD_ON_REORDER_LIST_SCREEN: { title: 'Rearrange' },
    GRAB_FOOD_ADD_ON_ITEM_SCREEN: async (ask) => {
      const opened = await inPartnerStore(ask);
      // The item comes from the last section, not the first as in `partnerSection`, so the data
      // must keep an item with add-on groups at the start of that section.
      const [item] = opened.grabFoodStore.group_menu.at(-1).categories[0].menus;
      // Flattens the add-on groups into one list of items: groups of two and one items give three
      // entries. An item without `addon_group` throws here.
      const assignedAddOn = item.addon_group.flatMap((group: any) => group.addon_items);
      return { ...opened, item, assignedAddOn };
    },
    // The type in `disc_type` and the one searched for must agree, both being 2 here. If no
    // campaign has that type, `campaign` is undefined and the screen receives only the store and
    // the type.
    GRAB_FOOD_DISCOUNT_SCREEN: async (ask) => ({
      ...(await inPartnerStore(ask)),
      disc_type: 2,
      campaign: (await ask('/grabfood-campaign-bystore')).find((one: any) => one.disc_type === 2),
    }),
    GRAB_FOOD_SELECT_ITEM_SCREEN: { title: 'Choose items' },
  },
  SETTLEMENT_NAVIGATOR: {
    DETAIL_SETTLEMENT_SCREEN: (ask) => first(ask, '/settlement'),
    // Spreads one detail row and keeps its settlement alongside, both from one response.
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
  DIGITAL_PAYMENT_NAVIGATOR: {
    QRIS_SUBMISSION_FORM_SCREEN: { title: 'QRIS' },
    EWALLET_EVER_REGISTER_FORM_SCREEN: { title: 'E-wallet' },
    EWALLET_SPLASH_SUBMISSION_FORM_SCREEN: { title: 'E-wallet' },
    EWALLET_SUBMISSION_FORM_SCREEN: { title: 'E-wallet', submitAsPersonal: false },
  },
  PPOB_NAVIGATOR: {
    PPOB_TOPUP: { from: 'ppob_activation' },
    PPOB_TOPUP_BALANCE: { from: 'PPOB', title: 'Top up' },
    PPOB_CONFIRM: { id: 1, data_topup: 500_000, from: 'TopUp_PPOB' },
    PPOB_DETAIL: { id: 1, from: 'TopUp_PPOB' },
    PPOB_TRANSACTION_DETAIL: async (ask) => ({ data: (await ask('/ppob-transaction'))[0] }),
    PPOB_WITHDRAW_DETAIL: async (ask) => ({ data: (await ask('/ppob-all-withdraw'))[0] }),
    // Passes the complete response as `data`, unlike the two entries above, which pass one element
    // of a list.
    PPOB_ACCOUNT_BANK: async (ask) => ({ data: await ask('/ppob-bank-account') }),
    PPOB_SET_MARKUP: { items: '1,2' },
    PPOB_SET_STATUS: { items: '1,2' },
  },
  JOIN_PARTNER_NAVIGATOR: {
    JOIN_PARTNER_DETAIL_SCREEN: {
      title: 'Partner',
      data: { store_id: 900, name: 'Warung Bu Tini', fcreated_time: '28-Aug-2026', fcommission: '119,600' },
    },
    JOIN_PARTNER_BANK_SCREEN: { title: 'Add bank account', isNew: true },
  },
  INVENTORY_NAVIGATOR: {
    // Sorting by incoming quantity in descending order puts the product with the largest intake
    // first, so the detail screen has movements to show.
    INVENTORY_MOVEMENT_DETAIL_SCREEN: async (ask) => {
      // A range wide enough to take in the sample records whatever their dates. The query and the
      // params are both built from it, so the screen opens on the period that was searched.
      const ever = { startDate: '2000-01-01', endDate: '2099-12-31' };
      const period = `start_date=${ever.startDate}&end_date=${ever.endDate}`;
      const [most] = await ask(`/stockmovement?${period}&sort_column=sum_incoming_qty&sort_type=desc`);
      // `ever` follows the row so that the searched dates win over any `startDate` or `endDate` in
      // it.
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
      email_notify_type_id: 25,
      email_notify_type_name: 'Pesanan dibatalkan',
    },
    EDIT_SMS_NOTIFICATION_TEMPLATE_SCREEN: {
      id: 9,
      title: 'Struk digital',
      sms_notify_type_name: 'Struk digital',
    },
  },
  SPECIAL_TYPE_NAVIGATOR: {
    // The large page size is there to get the collections in one response, since the list is
    // passed on as well as the child taken from its first element.
    EDIT_COLLECTION_SPECIAL_SCREEN: async (ask) => {
      const collections = await ask('/collection?per_page=999');
      return { ...collections[0].children[0], collections };
    },
    EDIT_GROUP_LOOKBOOK_SPECIAL_SCREEN: async (ask) => (await ask('/lookbookgroup'))[0],
    EDIT_LOOKBOOK_SPECIAL_SCREEN: { id: 1 },
  },
  SUPPORT_ACCESS_NAVIGATOR: {
    SUPPORT_ACCESS_DETAIL: async (ask) => ({ item: (await ask('/zemtaksupport/access'))[0] }),
  },
  AUTHENTICATION_NAVIGATOR: {
    PHONE_VERIFY_OPTION_SCREEN: newcomer,
    VERIFICATION_CALL_SCREEN: newcomer,
    VERIFICATION_SMS_SCREEN: newcomer,
    VERIFICATION_WHATSAPP_SCREEN: newcomer,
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
  ONLINE_STORE_NAVIGATOR: {
    DETAIL_TESTI_SCREEN: async (ask) => ({ title: 'Testimonial', ...(await ask('/testimonial'))[0] }),
    DETAIL_FAQ_SCREEN: async (ask) => (await ask('/faq'))[0],
    DETAIL_PAGE_SCREEN: (ask) => first(ask, '/page'),
    DETAIL_ARTICLE_SCREEN: (ask) => first(ask, '/article'),
    DETAIL_PAYMENT_SCREEN: async (ask) => ({ title: 'Payment', ...(await ask('/paymentmode'))[0] }),
    FORM_SITE_NAVIGATION_SCREEN: { title: 'Add main menu', position: 'H', types: linkTypes },
    DETAIL_SITE_NAVIGATION_SCREEN: async (ask) => ({ ...(await ask('/sitenav'))[0], types: linkTypes }),
    DETAIL_SITE_BANNER_SLIDE_SCREEN: {
      id: 1,
      title: 'Kopi pagi',
      photo: '/pictures/goods/cup-1.svg',
      has_link: 1,
      link_type_id: 'HOM',
    },
    // Uses the second theme in the list. The title is a default that the theme's own `title` would
    // replace.
    APPLY_THEME_SCREEN: async (ask) => ({ title: 'Pasar', ...(await ask('/theme'))[1] }),
  },
  MOBILE_STORE_NAVIGATOR: {
    FORM_MOBILE_NAVIGATION_V1_SCREEN: { title: 'Add navigation' },
    DETAIL_MOBILE_NAVIGATION_V1_SCREEN: { title: 'Edit navigation', id: 21 },
    FORM_MOBILE_BANNER_V1_SCREEN: { title: 'Add banner' },
    DETAIL_MOBILE_BANNER_V1_SCREEN: { title: 'Kopi baru', id: 2 },
    FORM_MOBILE_PAYMENT_V1_SCREEN: { title: 'Add payment method' },
    DETAIL_MOBILE_PAYMENT_V1_SCREEN: { title: 'Bank transfer', id: 41 },
  },
  POS_NAVIGATOR: {
    // The title and user name come first as defaults, so values in the cash record take
    // precedence. The shift entry below does the opposite and forces its title.
    DETAIL_DAILY_CASH_SCREEN: async (ask) => ({
      title: 'Opening cash',
      user_name: 'Sari',
      ...(await ask('/begincash?per_page=1'))[0],
    }),
    DETAIL_SHIFT_BALANCE_SCREEN: async (ask) => ({
      ...(await ask('/shiftbalance?per_page=1'))[0],
      title: 'Shift details',
    }),
    DETAIL_COURSE_LINE_GROUPING_SCREEN: async (ask) => ({
      ...(await first(ask, '/courselinegroup')),
      title: 'Pembuka',
    }),
    DETAIL_LAYOUT_SCREEN: async (ask) => ({ ...(await first(ask, '/posrestolayout')), title: 'Lantai 1' }),
    VIEW_LAYOUT_SCREEN: (ask) => first(ask, '/posrestolayout'),
    // The same array is passed as both `targetMarkers` and `data`, with its first element as the
    // selected marker.
    FOOD_PRICE_LIST_SCREEN: async (ask) => {
      const data = await ask('/ojekonlinemarking');
      return { title: 'GoFood', targetMarker: data[0], targetMarkers: data, data };
    },
    FOOD_PRICE_DETAIL_SCREEN: async (ask) => ({
      title: 'GoFood',
      data: (await ask('/ojekonlinemarkingitem'))[0],
    }),
    FOOD_PRICE_ADD_SCREEN: deliveryService,
    FOOD_PRICE_CHANGE_SCREEN: deliveryService,
    // Position 2, the third payment mode, is tied to the title 'Kredit', so reordering the modes
    // in the data would put that title on another one.
    DETAIL_PAYMENT_SCREEN: async (ask) => ({ ...(await ask('/pospaymentmodes'))[2], title: 'Kredit' }),
    DETAIL_QUEUE_DEVICE_SCREEN: async (ask) => ({ ...(await ask('/queuedevice'))[0], title: 'QUE-1001' }),
    DETAIL_DEVICE_SCREEN: async (ask) => ({ ...(await ask('/posdevices'))[0], title: 'POS-77120' }),
    DETAIL_CUSTOMER_SATISFACTION_SCREEN: async (ask) => ({
      ...(await ask('/satisfactionmeasures'))[0],
      title: 'Edit rating topic',
    }),
  },
  FRANCHISE_MATERIAL_MARKETING_NAVIGATOR: {
    EDIT_MATERIAL_MARKETING_SCREEN: marketing('franchisor'),
    PREVIEW_MEDIA_MATERIAL_MARKETING_SCREEN: picture('franchisor'),
  },
  FRANCHISE_MATERIAL_TRAINING_NAVIGATOR: {
    EDIT_IMAGE_MATERIAL_TRAINING_SCREEN: training('img'),
    EDIT_FILE_MATERIAL_TRAINING_SCREEN: training('pdf'),
    EDIT_LINK_MATERIAL_TRAINING_SCREEN: training('link'),
    // Calls the training helper directly to reuse its search, then passes just the image address
    // in the form the preview expects.
    PREVIEW_MEDIA_MATERIAL_TRAINING_SCREEN: async (ask) => ({
      item: { source: { uri: (await training('img')(ask)).item.source } },
    }),
  },
  FRANCHISE_OUTLET_NAVIGATOR: {
    FRANCHISE_PREVIEW_MEDIA_SCREEN: picture('outletfranchisee'),
    FRANCHISE_DETAIL_MATERIAL_MARKETING_SCREEN: marketing('outletfranchisee'),
  },
  DEPOSIT_NAVIGATOR: {
    DEPOSIT_DETAIL_SCREEN: async (ask) => ({ deposit: (await ask('/masterdeposit'))[0] }),
  },
  LOYALTY_POINT_NAVIGATOR: {
    LOYALTY_POINT_FORM_SCREEN: { title: 'Free product', type: 'P' },
    // The redeem record is passed whole as `data`, and its `type_name` doubles as the title. An
    // empty list rejects at that read.
    LOYALTY_POINT_DETAIL_SCREEN: async (ask) => {
      const [data] = await ask('/loyaltypointredeem');
      return { data, title: data.type_name };
    },
  },
  VOUCHER_DISCOUNT_NAVIGATOR: {
    SELL_DISCOUNT_FORM_SCREEN: { title: 'Add discount' },
    DISCOUNT_VOUCHER_FORM_SCREEN: { title: 'Add discount voucher' },
    PROMOTION_POS_FORM_SCREEN: { title: 'Add discount' },
    PROMOTION_POS_NEW_FORM_SCREEN: { title: 'Add promotion' },
    SELL_DISCOUNT_DETAIL_SCREEN: { title: 'Minimum order', data: { id: 21 } },
    DISCOUNT_VOUCHER_DETAIL_SCREEN: { title: 'Ngopi Pagi', data: { id: 1 } },
    PROMOTION_POS_DETAIL_SCREEN: { title: 'Happy hour', data: { id: 45 } },
    PROMOTION_POS_NEW_DETAIL_SCREEN: { title: 'Happy hour', data: { id: 45 } },
    SELL_DISCOUNT_COPY_SCREEN: { title: 'Copy discount' },
    DISCOUNT_VOUCHER_COPY_SCREEN: { title: 'Copy discount' },
    PROMOTION_POS_COPY_SCREEN: { title: 'Copy discount' },
  },
  SHIPPING_NAVIGATOR: {
    ADD_COURIER_SHIPPING_SCREEN: { international: true, postalcode: false },
    DETAIL_COURIER_SHIPPING_SCREEN: async (ask) => (await ask('/shippings/domestic'))[0],
    ADD_SHIPPING_RATE_SCREEN: ownCourier,
    DETAIL_SHIPPING_CUSTOM_SCREEN: ownCourier,
  },
  ONLINE_ORDER_NAVIGATOR: {
    ONLINE_ORDER_WORK_HOUR_DETAIL_SCREEN: (ask) => day(ask, '/online/workinghours'),
    ONLINE_ORDER_CLOSE_DATE_FORM_SCREEN: { title: 'Add closing date' },
    ONLINE_ORDER_CLOSE_DATE_DETAIL_SCREEN: async (ask) => ({
      ...(await ask('/online/closingdate'))[0],
      title: 'Edit closing date',
    }),
    ONLINE_ORDER_DELIVERY_HOURS_DETAIL_SCREEN: (ask) => day(ask, '/online/delieverytimes'),
    ONLINE_ORDER_BANNER_DINEIN_DETAIL_SCREEN: { title: 'Dine-in banner' },
    ONLINE_ORDER_STORE_TNC_DETAIL_SCREEN: async (ask) => ({
      title: 'Terms',
      dataSetting: await ask('/online/settings'),
    }),
    ONLINE_ORDER_STORE_DELIVERY_DETAIL_SCREEN: { title: 'Couriers and pickup location' },
    ONLINE_ORDER_STORE_SERVICE_DETAIL_SCREEN: { title: 'Couriers' },
  },
  HOME_FRANCHISOR_NAVIGATOR: {
    DETAIL_OUTLET_TRANSACTION_SCREEN: ranking,
    DETAIL_HIGHEST_TRANSACTION_SCREEN: ranking,
    DETAIL_LOWEST_TRANSACTION_SCREEN: ranking,
    DETAIL_TOTAL_TRANSACTION_SCREEN: ranking,
    DETAIL_CATEGORY_PRODUCT_TRANSACTION_SCREEN: { ...ranking, title: 'Packages sold' },
    DETAIL_PAYMENT_METHOD_TRANSACTION_SCREEN: { ...ranking, title: 'Payment methods' },
    DETAIL_DOWNLOAD_DASHBOARD_FRANCHISOR_SCREEN: { title: 'Download', totalOutlets: 8 },
    STOCK_MOVEMENT_FRANCHISOR_SCREEN: { title: 'Stock movement' },
    // The offsets 6 and 0 are subtracted from the current day, giving a seven-day window that ends
    // today: on the 10th it runs from the 4th to the 10th. It is worked out when the entry is
    // resolved, not when the table is built. The cast is needed because `map` returns an array of
    // unknown length.
    STOCK_MOVEMENT_DETAIL_FRANCHISOR_SCREEN: async (ask) => {
      const [dateStart, dateEnd] = [6, 0].map((days) => toDate(addDays(new Date(), -days))) as [
        string,
        string,
      ];
      // The query uses the dates that are later passed in `selectedDate`, so the product opened
      // has a row in that very period. With no rows, reading `product_name` throws.
      const [row] = await ask(`/stockmovement?franchisor=1&start_date=${dateStart}&end_date=${dateEnd}`);
      return {
        title: row.product_name,
        selectedDate: { dateId: 3, dateStart, dateEnd },
        productId: row.product_id,
      };
    },
  },
  REPORT_FRANCHISOR_NAVIGATOR: {
    // Reuses `outlet` for the title and record and adds a fixed period, so this report doesn't
    // move with the current day.
    DETAIL_REPORT_FRANCHISOR_SCREEN: async (ask) => ({
      ...(await outlet(ask)),
      date: { startDate: '2026-01-01', endDate: '2026-01-31' },
    }),
    EDIT_REPORT_FRANCHISOR_SCREEN: outlet,
  },
  OUTLETS_FRANCHISOR_NAVIGATOR: {
    ADD_OUTLETS_FRANCHISOR_SCREEN: { title: 'Add outlet' },
    EDIT_OUTLETS_FRANCHISOR_SCREEN: outlet,
  },
  FRANCHISE_MY_BRANDS_NAVIGATOR: {
    BRAND_SETTINGS_SCREEN: async (ask) => ({ title: 'Brand', data: await ask('/franchise/franchisor/id') }),
    BRAND_DETAILS_SCREEN: async (ask) => {
      // Takes the first category group of the brand's outlets; its name becomes the title and its
      // `detail` goes on unchanged. An empty list rejects, as undefined can't be destructured.
      const [{ category, detail }] = (await ask('/franchise/franchisor/id')).outlet_franchisee_by_category;
      return { title: category, detail };
    },
    BRAND_ADDRESS_SCREEN: async (ask) => ({ data: await ask('/generalsetting') }),
  },
  MARKETPLACE_SALES_NAVIGATOR: {
    BLIBLI_SYNC_ORDER_SCREEN: syncedShops('/blibli/integration/merchant'),
    BLIBLI_SYNC_PRODUCT_SCREEN: syncedShops('/blibli/integration/merchant'),
    BLIBLI_ORDER_DETAIL_SCREEN: marketOrder('/blibli/sales/order'),
    BLIBLI_ORDER_CONNECT_PRODUCT_SCREEN: marketLine('/blibli/sales/order'),
    LAZADA_SYNC_ORDER_SCREEN: syncedShops('/lazada/seller/list'),
    LAZADA_SYNC_PRODUCT_SCREEN: syncedShops('/lazada/seller/list'),
    LAZADA_ORDER_DETAIL_SCREEN: marketOrder('/lazada/order'),
    LAZADA_ORDER_CONNECT_PRODUCT_SCREEN: marketLine('/lazada/order'),
    // Two requests, one after the other: the order to reject and the list of reasons to choose
    // from.
    LAZADA_REJECT_ORDER_SCREEN: async (ask) => ({
      dataOrder: (await ask('/lazada/order'))[0],
      rejectReasons: await ask('/lazada/order/reason-code'),
    }),
    BUKALAPAK_SYNC_ORDER_SCREEN: syncedShops('/bukalapak/store'),
    BUKALAPAK_SYNC_PRODUCT_SCREEN: syncedShops('/bukalapak/store'),
    BUKALAPAK_ORDER_DETAIL_SCREEN: marketOrder('/bukalapak/order'),
    BUKALAPAK_REJECT_ORDER_SCREEN: marketOrder('/bukalapak/order'),
    BUKALAPAK_SHIPPING_ORDER_SCREEN: marketOrder('/bukalapak/order'),
    BUKALAPAK_FIND_COURIER_SCREEN: marketOrder('/bukalapak/order'),
    BUKALAPAK_ORDER_CONNECT_PRODUCT_SCREEN: marketLine('/bukalapak/order'),
    BUKALAPAK_LIVE_TRACKING_SCREEN: { title: 'Tracking', dataTracking: '/static/courier-tracking' },
    BUKALAPAK_VIEW_LABEL_SCREEN: async (ask) => {
      const [order] = await ask('/lazada/order');
      return { data: order, doc_type: 'shippingLabel' };
    },
    BUKALAPAK_BULK_DELETE_ORDER_SCREEN: { delete_type: 'delete_all' },
    SHOPEE_SYNC_ORDER: async (ask) => ({ data: await ask('/shopee/shop/lists') }),
    SHOPEE_SYNC_PRODUCT: async (ask) => ({ data: await ask('/shopee/shop/lists') }),
    SHOPEE_ORDER_DETAIL: marketOrder('/shopee/order/list'),
    SHOPEE_ORDER_CONNECT_PRODUCT: marketLine('/shopee/order/list'),
    TOKOPEDIA_ORDER_CONNECT_PRODUCT_SCREEN: marketLine('/tokopedia/sales/order'),
    TOKOPEDIA_SYNC_ORDER_SCREEN: syncedShops('/tokopedia/integration/list/merchant'),
    TOKOPEDIA_SYNC_PRODUCT_SCREEN: syncedShops('/tokopedia/integration/list/merchant'),
    TOKOPEDIA_ORDER_DETAIL_SCREEN: marketOrder('/tokopedia/sales/order'),
  },
  STAFF_NAVIGATOR: {
    // Staff are grouped by role, and the last role is used. The role's `id` and `name` are passed
    // as `role_id` and `role_name` because the spread user has an `id` and `name` of its own that
    // must not be overwritten. That role needs at least one user.
    DETAIL_STAFF_SCREEN: async (ask) => {
      const { id, name, users } = (await ask('/staffs')).at(-1);
      return { ...users[0], title: users[0].name, role_id: id, role_name: name };
    },
    DETAIL_STAFF_ATTENDANCE_SCREEN: employee,
    DETAIL_STAFF_ATTENDANCE_PERSONNEL_SCREEN: employee,
    DETAIL_SHIFT_SCREEN: async (ask) => ({ title: 'Shift', ...(await first(ask, '/attendance/shift')) }),
    DETAIL_PRESENCE_SCREEN: presence,
    DETAIL_PRESENCE_POS_SCREEN: presence,
    DETAIL_PRESENCE_ATTENDANCE_SCREEN: presence,
    DETAIL_PRESENCE_PERSONNEL_SCREEN: presence,
    DETAIL_SETTING_MAP_SCREEN: {
      initialRegion: { latitude: -6.2443, longitude: 106.8036, latitudeDelta: 0.025, longitudeDelta: 0.025 },
    },
  },
};

/** The store to open a route in: franchise screens are empty in any other. */
export function storeFor(route: { navigator: string; name: string; isFranchisor?: boolean }) {
  // This test has to come first: 'FRANCHISE_OUTLET_NAVIGATOR' also contains 'FRANCHIS', so the
  // check below would otherwise send it to the franchisor's store. 'FRANCHISE_SCREEN' is matched
  // by screen name, whatever its navigator.
  if (route.navigator === 'FRANCHISE_OUTLET_NAVIGATOR' || route.name === 'FRANCHISE_SCREEN')
    return 'roti-makmur-tebet';
  // 'FRANCHIS' is the part shared by FRANCHISE and FRANCHISOR, so 'DEPOSIT_NAVIGATOR' gives
  // 'kopi-senja' and 'HOME_FRANCHISOR_NAVIGATOR' gives 'roti-makmur-pusat'. The `isFranchisor`
  // flag covers franchisor routes whose navigator name doesn't show it.
  return route.isFranchisor || route.navigator.includes('FRANCHIS') ? 'roti-makmur-pusat' : 'kopi-senja';
}

/**
 * Resolves to undefined when the navigator or the screen has no entry, so the caller can still
 * open the route without params. A failure inside an entry's function rejects the returned
 * promise.
 */
export async function sampleFor(ask: Ask, navigator: string, name: string): Promise<object | undefined> {
  // The cast drops the per-screen types, because plain strings can't index the mapped type. The
  // optional chaining covers an unknown navigator.
  const sample = (samples as Record<string, Record<string, Sample<object>> | undefined>)[navigator]?.[name];
  // Literal params are returned as the table's own object, not a copy, so a caller that changes
  // them changes what later calls and other entries sharing the object receive.
  return typeof sample === 'function' ? sample(ask) : sample;
}
