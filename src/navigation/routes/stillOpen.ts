import { screen } from '../screen';
import type { Route } from '../table';

const notAvailable = screen(() => import('@/components/views/NotAvailableMenu'), 'NotAvailableMenu');

const open = (title?: Route['title']) => ({ screen: notAvailable, header: 'detail', title }) as const;

/** All routes whose screens are still to be built; they say that they are not available. This list only gets shorter. */
export const STILL_OPEN = {
  BLIBLI_ORDER: open({ text: 'Blibli Order' }),
  BLIBLI_ORDER_DETAIL_SCREEN: open(),
  BLIBLI_SYNC_ORDER_SCREEN: open('headings.syncOrders'),
  BLIBLI_SYNC_PRODUCT_SCREEN: open('headings.syncProducts'),
  BLIBLI_BULK_SAVE_ORDER_SCREEN: open('modMarketplace.saveOrder'),
  BLIBLI_BULK_DELETE_ORDER_SCREEN: open('modMarketplace.deleteOrder'),
  BLIBLI_ORDER_CONNECT_PRODUCT_SCREEN: open('headings.connectProduct'),
  LAZADA_ORDER: open({ text: 'Lazada Order' }),
  LAZADA_ORDER_DETAIL_SCREEN: open(),
  LAZADA_SYNC_ORDER_SCREEN: open('headings.syncOrders'),
  LAZADA_SYNC_PRODUCT_SCREEN: open('headings.syncProducts'),
  LAZADA_BULK_SAVE_ORDER_SCREEN: open('modMarketplace.saveOrder'),
  LAZADA_BULK_DELETE_ORDER_SCREEN: open('modMarketplace.deleteOrder'),
  LAZADA_BULK_PRINT_ORDER_SCREEN: open('headings.printOrders'),
  LAZADA_REJECT_ORDER_SCREEN: open('modMarketplace.rejectOrder'),
  LAZADA_ORDER_CONNECT_PRODUCT_SCREEN: open('headings.connectProduct'),
};
