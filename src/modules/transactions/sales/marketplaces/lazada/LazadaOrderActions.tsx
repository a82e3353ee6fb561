/*
 * Offers printing, viewing and rejecting for one Lazada order. The foot button prints the shipping
 * label directly, while the header icon opens a menu with the document types. The menu also has a
 * reject option unless the order is already rejected, and that option loads the reasons before it
 * opens the reject screen.
 */
import { useState } from 'react';
import {
  GET_SALES_LAZADA_REJECT_REASONS_ACTION,
  isLazadaRejected,
  type LazadaDocument,
  type LazadaOrder,
} from '@/actions/ServiceFacade';
import {
  closeThen,
  FootSideButton,
  Icon,
  ModalOptions,
  useSingleFlight,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { toast } from '@/state/overlays';
import { RED, TextStyles } from '@/theme';
import { documentOptions, documentTitle, printDocuments } from '../shared/lazadaDocuments';
import { useHeaderRight } from '../shared/useHeaderRight';

/** The print button of an order, and the header menu that opens its documents or rejects it. */
export function LazadaOrderActions({ order }: { order: LazadaOrder }) {
  const { navigate } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  // The busy flag disables the button while a label is being prepared, so a second tap does not
  // start another print.
  const [print, isPrinting] = useSingleFlight(() => printDocuments([order], 'shippingLabel'));
  useHeaderRight(() => (
    <Icon name="more-vertical" size={22} label="marketplaces.options" onPress={() => setOpen(true)} />
  ));

  // Closes the menu first, so it is not still open when the user comes back from the document.
  function view(doc_type: LazadaDocument) {
    close();
    navigate('BUKALAPAK_VIEW_LABEL_SCREEN', { title: documentTitle(doc_type), data: order, doc_type });
  }

  // The reject screen takes its reasons from the route, so they must be loaded before navigating.
  // A failed call ends here without opening it, and so does an empty list, which also shows an
  // error toast.
  async function openRejection() {
    const { status, data } = await GET_SALES_LAZADA_REJECT_REASONS_ACTION(order);
    if (!status) return;
    if (data.length === 0) return toast.error(language.loadFailed);
    navigate('LAZADA_REJECT_ORDER_SCREEN', { dataOrder: order, rejectReasons: data });
  }

  const reject = {
    option: language.modMarketplace.rejectOrder,
    icon: { name: 'x-circle', color: RED },
    textStyle: TextStyles.semiBoldRed,
    // The request and the navigation after it are handed to closeThen together with close, so the
    // menu goes away as part of starting the rejection.
    handler: () => closeThen(close, () => void openRejection()),
  };
  return (
    <>
      <FootSideButton
        title={language.marketplaceTools.printLabel}
        iconBefore={{ name: 'printer' }}
        textStyle={TextStyles.semiBold}
        disabled={isPrinting}
        onPress={() => void print()}
      />
      <ModalOptions
        fitsContent
        isVisible={isOpen}
        onClose={close}
        options={[...documentOptions(view), ...(isLazadaRejected(order) ? [] : [reject])]}
      />
    </>
  );
}
