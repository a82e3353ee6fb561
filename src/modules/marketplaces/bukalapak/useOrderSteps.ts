/*
 * Holds the dialog state of an order's page and the actions behind its buttons. Requests go
 * through `document.change`, while steps that need more input lead to another screen with the
 * order and a `returnData` that reads it again. Several actions first close what is open and wait,
 * so that the next dialog or request does not meet a closing one. Rejecting and saving are refused
 * with a message until the lines are read and all are paired.
 */
import { useState } from 'react';
import {
  POST_SALES_BUKALAPAK_SAVE_SINGLE_ORDER_ACTION,
  POST_SALES_BUKALAPAK_SET_ACCEPTED_ACTION,
  POST_SALES_BUKALAPAK_SET_DELIVERY_TYPE_ACTION,
  type BukalapakOrder,
} from '@/actions/ServiceFacade';
import { useStack, type OpenDocument } from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/storeScope';
import { toast } from '@/state/overlays';
import { wait } from '@/utils';
import { isAllPaired } from '../OrderLine';
import type { BukalapakPage } from './ModalBukalapak';

export type OrderDialog = 'more' | 'details' | 'handOver';

/** What a seller does with an order, from accepting it to its delivery. At most one dialog is open. */
export function useOrderSteps(order: BukalapakOrder, document: OpenDocument<BukalapakOrder>) {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const [page, setPage] = useState<BukalapakPage>();
  const [open, setOpen] = useState<OrderDialog>();
  const texts = language.modMarketplace;
  const shop = { store_seller_id: order.seller_bukalapak_id };
  const returnData = () => void document.reload();
  const { id, option_shipping } = order;
  /** Not before the lines have been read. */
  const isReady = document.data !== undefined && isAllPaired(order.products);

  const accept = () =>
    document.change(async () => {
      // The store is pinned before the wait, so that the request belongs to the store in which the
      // button was pressed, even if another is chosen meanwhile.
      const inStore = pinStore();
      await wait(AFTER_DIALOG);
      return inStore(() => POST_SALES_BUKALAPAK_SET_ACCEPTED_ACTION({ id }, shop));
    });

  /** The order is read again either way: it was accepted just before. */
  async function handOver(way: 'drop off' | 'x') {
    const isDone = await document.change(() =>
      POST_SALES_BUKALAPAK_SET_DELIVERY_TYPE_ACTION({ id, option_shipping: way }, shop),
    );
    if (!isDone) await document.reload();
  }

  return {
    page,
    setPage,
    open,
    setOpen,

    /** With the booking code, the delivery is asked about first. */
    async accept(withBookingCode: boolean) {
      setPage(undefined);
      // The bare `accept()` is the function above, not this method: a method in an object literal
      // is not a name in scope, so there is no recursion.
      if (!withBookingCode) return void accept();
      await wait(AFTER_DIALOG);
      setPage('modalDeliveryConfirmation');
    },

    async acceptAndProcess(isNow: boolean) {
      // Pinned before accepting, as the wait and the first request both pass before the parcel is
      // handed over.
      const inStore = pinStore();
      setPage(undefined);
      // A failed acceptance ends here, and so does a success when processing is left for later.
      if (!(await accept()) || !isNow) return;
      if (option_shipping === 'pick up' || option_shipping === 'both')
        navigate('BUKALAPAK_FIND_COURIER_SCREEN', {
          title: texts.deliverConf,
          dataOrder: order,
          includeFindCourier: true,
          returnData,
        });
      else if (option_shipping === 'drop off' || option_shipping === 'x')
        await inStore(() => handOver(option_shipping));
    },

    /** Where a courier comes to the seller a page of its own follows; else the parcel is handed over. */
    deliver() {
      // "both" without an `awb` leads to the choice of method; "both" with one, or "pick up",
      // leads to the courier page; any other value opens the hand-over dialog.
      const params = { dataOrder: order, returnData };
      if (option_shipping === 'both' && !order.awb)
        navigate('BUKALAPAK_SHIPPING_ORDER_SCREEN', { title: texts.selectDelMethod, ...params });
      else if (option_shipping === 'both' || option_shipping === 'pick up')
        navigate('BUKALAPAK_FIND_COURIER_SCREEN', { title: texts.searchCour, ...params });
      else setOpen('handOver');
    },

    async confirmHandOver() {
      // Narrows the option to the two ways that `handOver` takes; with any other value, confirming
      // sends nothing.
      if (option_shipping !== 'drop off' && option_shipping !== 'x') return;
      await wait(AFTER_DIALOG);
      await handOver(option_shipping);
    },

    reject() {
      // Both kinds of dialog are closed, whichever of them was open, before the message or the
      // next screen appears.
      setPage(undefined);
      setOpen(undefined);
      if (!isReady) return toast.error(texts.connectAllProdReject);
      navigate('BUKALAPAK_REJECT_ORDER_SCREEN', {
        title: 'Konfirmasi tolak pesanan',
        dataOrder: order,
        returnData,
      });
    },

    save() {
      if (!isReady) return toast.error(texts.connectProdPackage);
      void document.change(() => POST_SALES_BUKALAPAK_SAVE_SINGLE_ORDER_ACTION({ id }, shop));
    },
  };
}

const AFTER_DIALOG = 500;
