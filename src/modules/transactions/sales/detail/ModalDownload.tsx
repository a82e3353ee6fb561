import { DOWNLOAD_ACTION, pathOf, type ListQuery, type SalesOrderRecord } from '@/actions/ServiceFacade';
import { ModalOptions } from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';

type Paper = [label: TextKey, path: string, name: string, query?: ListQuery];

const delivery = 'deliveryorderpdf';
const invoice = 'invoicepdf';
const label = 'packinglabelpdf';

const PAPERS: Paper[] = [
  ['download_pdf', 'pdf', 'Open Order'],
  ['download_delivery_order', delivery, 'Delivery Order'],
  ['download_delivery_order_no_image', delivery, 'Delivery Order No Image', { no_image: '1' }],
  ['download_invoice', invoice, 'Invoice'],
  ['download_invoice_a5', invoice, 'Invoice A5', { type: '3', paper: 'a5' }],
  ['download_quotation', invoice, 'Quotation', { type: '3', download_quotation: '1' }],
  ['download_packing_label', label, 'Packing Label', { type: '' }],
  ['download_packing_label_1', label, 'Packing Label Type 2', { type: '2' }],
  ['download_packing_label_2', label, 'Packing Label Type 3', { type: '3' }],
  ['download_packing_label_a4', label, 'Packing Label A4', { type: '', paper: 'a4' }],
  ['download_packing_label_logo', label, 'Packing Label Logo', { type: '', with_header: '1' }],
  ['download_packing_label_1_logo', label, 'Packing Label Type 2 Logo', { type: '2', with_header: '2' }],
  ['download_packing_label_2_logo', label, 'Packing Label Type 3 Logo', { type: '3', with_header: '3' }],
];

/** A cancelled order has only the first document; a pending one has all but that. */
export function documentsFor(status: string) {
  if (status === 'X') return PAPERS.slice(0, 1);
  return status === 'P' ? PAPERS.slice(1) : PAPERS;
}

export const documentPath = ({ id, status }: SalesOrderRecord, [, path, , query]: Paper) =>
  pathOf(`${status === 'X' ? 'COMPLETED_ORDER' : 'OPEN_ORDER'}/${path}`, { query: { id, ...query } });

type Props = { isVisible: boolean; onClose: () => void; order: SalesOrderRecord };

export const ModalDownload = ({ isVisible, onClose, order }: Props) => (
  <ModalOptions
    isVisible={isVisible}
    onClose={onClose}
    title={language.download}
    options={documentsFor(order.status).map((paper) => ({
      option: textOf(paper[0]),
      icon: { name: 'cloud-download-outline', source: 'ii' },
      handler: () => {
        onClose();
        void DOWNLOAD_ACTION(documentPath(order, paper), `${paper[2]}.pdf`);
      },
    }))}
  />
);
