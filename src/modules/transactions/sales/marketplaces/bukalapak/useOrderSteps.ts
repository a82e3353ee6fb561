import { useState } from 'react';
import {
  POST_SALES_BUKALAPAK_SAVE_SINGLE_ORDER_ACTION,
  POST_SALES_BUKALAPAK_SET_ACCEPTED_ACTION,
  POST_SALES_BUKALAPAK_SET_DELIVERY_TYPE_ACTION,
  type BukalapakOrder,
} from '@/actions/ServiceFacade';
import { closeThen, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import { isUnpaired } from './orderState';
import type { BukalapakPage } from './ModalBukalapak';

type OrderDialog = 'more' | 'details' | 'handOver';

/** The order's actions, from accepting to delivery, and their dialogs. */
export function useOrderSteps(order: BukalapakOrder, isLoaded: boolean) {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const [page, setPage] = useState<BukalapakPage>();
  const [open, setOpen] = useState<OrderDialog>();
  const texts = language.modMarketplace;
  const shop = { store_seller_id: order.seller_bukalapak_id };
  const { id, option_shipping } = order;
  /** False until the lines have loaded. */
  const isReady = isLoaded && !order.products?.some(isUnpaired);

  const closePage = () => setPage(undefined);

  const accept = () => POST_SALES_BUKALAPAK_SET_ACCEPTED_ACTION({ id }, shop);

  /** Only these two delivery types are booked without a screen of their own. */
  function handOver() {
    if (option_shipping === 'drop off' || option_shipping === 'x')
      void POST_SALES_BUKALAPAK_SET_DELIVERY_TYPE_ACTION({ id, option_shipping }, shop);
  }

  async function acceptAndProcess() {
    const inStore = pinStore();
    const { status } = await accept();
    if (!status) return;
    if (option_shipping === 'pick up' || option_shipping === 'both')
      navigate('BUKALAPAK_FIND_COURIER_SCREEN', {
        title: texts.deliverConf,
        dataOrder: order,
        includeFindCourier: true,
      });
    else inStore(handOver);
  }

  return {
    page,
    setPage,
    open,
    setOpen,
    handOver,

    /** With the booking code, a second dialog asks about the delivery first. */
    accept: (withBookingCode: boolean) =>
      closeThen(
        closePage,
        () => (withBookingCode ? setPage('modalDeliveryConfirmation') : void accept()),
        500,
      ),

    confirmDelivery: (processNow: boolean) =>
      closeThen(closePage, () => void (processNow ? acceptAndProcess() : accept()), 500),

    /** A pick-up has its own screens; other delivery types only need a confirmation. */
    deliver() {
      const params = { dataOrder: order };
      if (option_shipping === 'both' && !order.awb)
        navigate('BUKALAPAK_SHIPPING_ORDER_SCREEN', { title: texts.selectDelMethod, ...params });
      else if (option_shipping === 'both' || option_shipping === 'pick up')
        navigate('BUKALAPAK_FIND_COURIER_SCREEN', { title: texts.searchCour, ...params });
      else setOpen('handOver');
    },

    reject() {
      setPage(undefined);
      setOpen(undefined);
      if (!isReady) return toast.error(texts.connectAllProdReject);
      navigate('BUKALAPAK_REJECT_ORDER_SCREEN', {
        title: 'Konfirmasi tolak pesanan',
        dataOrder: order,
      });
    },

    save() {
      if (!isReady) return toast.error(texts.connectProdPackage);
      void POST_SALES_BUKALAPAK_SAVE_SINGLE_ORDER_ACTION({ id }, shop);
    },
  };
}
