/*
 * Turns a Tokopedia order into a PDF label: it asks whether saving is allowed, fetches the label's
 * HTML, prepares it with `labelToPrint` and saves the result. Each step ends the run quietly if it
 * says no; only an exception while preparing or saving shows the error toast.
 */
import {
  GET_SALES_TOKOPEDIA_DOWNLOAD_HTML_ACTION,
  maySave,
  type TokopediaOrder,
} from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { saveAsPdf } from '@/platform/pdf';
import { toast } from '@/state/overlays';
import { fileName } from '@/utils';
import { labelToPrint } from './label';

/** Makes a PDF of the label for the parcel. */
export async function printLabel({ order_no_tokopedia }: TokopediaOrder, keepsProducts: boolean) {
  if (!(await maySave())) return;
  const { status, data } = await GET_SALES_TOKOPEDIA_DOWNLOAD_HTML_ACTION({ order_no_tokopedia });
  if (!status) return;
  const name = fileName(`${language.receipt}_${order_no_tokopedia || '-'}.pdf`);
  try {
    // A falsy result means that nothing was saved although nothing failed, so no success is
    // announced.
    const isSaved = await saveAsPdf(labelToPrint(data, keepsProducts), name);
    if (isSaved) toast.success(language.modGlobal.successDownload);
  } catch {
    toast.error(language.modMarketplace.retryFailGenPdf, 3000);
  }
}
