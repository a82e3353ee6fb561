/*
 * Offers Lazada's shipping label and invoice as menu options and saves the chosen one as a PDF for
 * one or more orders. The pages are fetched one by one inside the loader given to printHtml, so
 * nothing is requested before storage access is granted.
 */
import {
  GET_SALES_LAZADA_DOWNLOAD_HTML_ACTION,
  type LazadaDocument,
  type LazadaOrder,
} from '@/actions/ServiceFacade';
import type { SheetOption } from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import { loading } from '@/state/overlays';
import { printHtml } from './printHtml';

export const documentTitle = (type: LazadaDocument) =>
  type === 'invoice' ? language.modMarketplace.invoiceEng : language.modMarketplace.shipLabel;

export const documentOptions = (onChoose: (type: LazadaDocument) => void): SheetOption[] =>
  (['shippingLabel', 'invoice'] as const).map((type) => ({
    option: documentTitle(type),
    icon: { name: type === 'invoice' ? 'file-text' : 'tag' },
    handler: () => onChoose(type),
  }));

/** An HTML parser drops the nested `html` and `body` tags and keeps their styles and content. */
const joinPages = (pages: string[]) =>
  `<!doctype html><meta charset="utf-8">${pages
    .map((page, index) => `<div${index ? ' style="break-before: page"' : ''}>${page}</div>`)
    .join('')}`;

/** One PDF for all orders, or none: a missing label in a stack is easily overlooked. */
export function printDocuments(orders: LazadaOrder[], type: LazadaDocument) {
  const inStore = pinStore();
  // One order numbered 123 gives "123" in the file name, and three orders starting with it give
  // "123_3".
  const subject =
    orders.length === 1 ? orders[0]?.order_no_lazada : `${orders[0]?.order_no_lazada}_${orders.length}`;
  return printHtml(`Lazada_${documentTitle(type)}_${subject}`, async () => {
    const pages: string[] = [];
    loading.show();
    // Awaiting each request in turn keeps the pages in the order of `orders`.
    for (const order of orders) {
      const { status, data } = await inStore(() => GET_SALES_LAZADA_DOWNLOAD_HTML_ACTION(order, type));
      if (!status) break;
      pages.push(data);
    }
    loading.hide();
    // A failed request ends the loop early: if the second of three fails, `pages` holds one entry,
    // the counts differ, and undefined makes printHtml save nothing.
    return pages.length === orders.length ? joinPages(pages) : undefined;
  });
}
