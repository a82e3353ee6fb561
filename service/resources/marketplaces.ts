import { ok } from '../engine/answers';
import { special, type Declaration } from '../engine/declare';
import { grouped } from '../engine/relations';
import type { Call } from '../engine/types';
import { OWN } from '../engine/uploads';
import { trackingPage } from '../pages/parcel';
import { ACCEPTED, blibli, bukalapak, DONE, lazada, NEW, REJECTED, shopee, shopsOf, tokopedia, type Market } from './marketplaceOrders';
import { candidates, detail, document, heed, label, labels, moveTo, orders, pair, product, reasons, reasonTexts, refreshed, reject, removeAll, removeSale, saleStatus, saveMany, saveOne, ship, shops, stateList, syncOrders, type Step } from './marketplaceSteps';
import { saveAllOrNone } from './shopeeOrders';

const marketplace = (market: Market, routes: Record<string, Step>): Declaration[] =>
  Object.entries(routes).map(([route, step]) => special(route, step(market)));

const strip = (call: Call) =>
  ok(
    [tokopedia, shopee, lazada, blibli, bukalapak].map((market) => {
      const connected = shopsOf(call, market).length > 0;
      const fresh = (grouped(call, 'marketorder', 'market').get(market.name) ?? []).filter(
        (row) => row.state === NEW && !row.order_id_zemtak,
      );
      return {
        id: market.id,
        marketplace_name: market.title,
        img: `${OWN}/pictures/logo/pasar.svg?name=${market.title}`,
        img_circle_color: market.color,
        already_submitted: connected ? 1 : 0,
        status_submitted: connected ? 'A' : '',
        total_order_new: fresh.length,
      };
    }),
  );

export const marketplaces = [
  special('GET /marketplace/order/notification', strip),
  special('GET /courier-tracking', trackingPage),

  ...marketplace(tokopedia, {
    'GET /tokopedia/integration/list/merchant': shops,
    'GET /tokopedia/sales/order': orders,
    'GET /tokopedia/sales/order/status': stateList,
    'POST /tokopedia/sales/order/status': moveTo(ACCEPTED),
    'POST /tokopedia/sales/status-order/update': saleStatus,
    'GET /tokopedia/sales/order/sync': syncOrders,
    'GET /tokopedia/sales/order/sync/single': refreshed,
    'GET /tokopedia/product/download': refreshed,
    'POST /tokopedia/sales/order/save': saveOne,
    'GET /tokopedia/sales/order/reject/reason-code': reasons,
    'POST /tokopedia/sales/order/reject': moveTo(REJECTED),
    'POST /tokopedia/sales/order/request-pickup': ship,
    'GET /tokopedia/sales/order/print-label': label,
    'GET /tokopedia/product/search': candidates,
    'POST /tokopedia/product/pair': pair,
  }),
  ...marketplace(shopee, {
    'GET /shopee/shop/lists': shops,
    'GET /shopee/order/list': orders,
    'POST /shopeeSyncOrder/sync': syncOrders,
    'POST /shopee/item/sync': refreshed,
    'POST /shopee/order/save': saveOne,
    'POST /shopee/order/bulk-save': saveAllOrNone,
    'POST /shopee/order/bulk-delete': removeAll,
    'GET /shopeeZemtakItem/lists': candidates,
    'POST /shopee/item/connect': pair,
  }),
  ...marketplace(bukalapak, {
    'GET /bukalapak/store': shops,
    'GET /bukalapak/order': orders,
    'GET /bukalapak/order/detail': detail,
    'GET /bukalapak/order/sync': syncOrders,
    'POST /bukalapak/order/sync-multistore': syncOrders,
    'GET /bukalapak/order/sync-single/{id}': refreshed,
    'GET /bukalapak/product/sync': refreshed,
    'GET /bukalapak/product/show/{id}/{id}': product,
    'GET /bukalapak/product/search': candidates,
    'POST /bukalapak/product/pair': pair,
    'POST /bukalapak/order/set-status-accepted': moveTo(ACCEPTED),
    'POST /bukalapak/order/set-status-rejected': moveTo(REJECTED),
    'POST /bukalapak/order/logistic-booking': ship,
    'GET /bukalapak/order/reject-reason-list': reasonTexts,
    'POST /bukalapak/order/save': saveOne,
    'POST /bukalapak/order/bulk-save': saveMany,
    'POST /bukalapak/order/bulk-delete': removeAll,
    'POST /bukalapak/order/deleteorder': removeSale,
    'POST /bukalapak/order/update-status-zemtak': saleStatus,
    'POST /bukalapak/order/status/update': saleStatus,
    'POST /bukalapak/order/update-caution': heed,
    'GET /bukalapak/order/download-transaction': document,
    'GET /bukalapak/order/document': label,
  }),
  ...marketplace(blibli, {
    'GET /blibli/integration/merchant': shops,
    'GET /blibli/sales/order': orders,
    'GET /blibli/sales/order/detail': detail,
    'GET /blibli/sales/order/sync': syncOrders,
    'GET /blibli/sales/order/sync-single': refreshed,
    'GET /blibli/product/download': refreshed,
    'GET /blibli/product/search': candidates,
    'GET /blibli/product/detail': product,
    'POST /blibli/product/pair': pair,
    'POST /blibli/sales/order/save': saveOne,
    'POST /blibli/sales/order/bulk-save': saveMany,
    'POST /blibli/sales/order/bulk-delete': removeAll,
    'POST /blibli/sales/order/delete-order-zemtak': removeSale,
    'POST /blibli/sales/order/status-order/update': saleStatus,
    'POST /blibli/sales/order/partial-fulfill': moveTo(ACCEPTED),
    'POST /blibli/sales/order/bulk-partial-fulfill': moveTo(REJECTED),
    'POST /blibli/sales/order/create-package': moveTo(ACCEPTED),
    'POST /blibli/sales/order/fulfill-regular': ship,
    'POST /blibli/sales/order/fulfill-big-product': ship,
    'POST /blibli/sales/order/fulfill-bopis': ship,
    'POST /blibli/sales/order/settle-big-product': moveTo(DONE),
    'POST /blibli/sales/order/settle-bopis': moveTo(DONE),
    'GET /blibli/sales/order/download-shipping-label': document,
  }),
  ...marketplace(lazada, {
    'GET /lazada/seller/list': shops,
    'GET /lazada/order': orders,
    'GET /lazada/order/detail': detail,
    'GET /lazada/order/sync-with-progress': syncOrders,
    'GET /lazada/product/sync-with-progress': refreshed,
    'GET /lazada/product/search': candidates,
    'POST /lazada/product/pairing': pair,
    'POST /lazada/order/saveorder': saveOne,
    'POST /lazada/order/savemultiple': saveMany,
    'POST /lazada/order/deletemultiple': removeAll,
    'POST /lazada/order/deleteorder': removeSale,
    'GET /lazada/order/reason-code': reasons,
    'POST /lazada/order/update': reject,
    'POST /lazada/order/status/update': saleStatus,
    'GET /lazada/order/document': label,
    'POST /lazada/order/documentmultiple': labels,
  }),
];
