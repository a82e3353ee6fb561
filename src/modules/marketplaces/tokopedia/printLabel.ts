import { GET_SALES_TOKOPEDIA_DOWNLOAD_HTML_ACTION, type TokopediaOrder } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { askToSave } from '@/platform/files';
import { saveAsPdf } from '@/platform/pdf';
import { toast } from '@/state/overlays';
import { fileName } from '@/utils';
import { labelToPrint } from './label';

async function maySave() {
  const { later, cancel, okay } = language.modGlobal;
  try {
    const isAllowed = await askToSave({
      title: language.permission_header,
      message: language.permission_media,
      buttonNeutral: later,
      buttonNegative: cancel,
      buttonPositive: okay,
    });
    if (!isAllowed) toast.error(language.shoul_allow_storage_access);
    return isAllowed;
  } catch {
    return false;
  }
}

/** Makes a PDF of the label for the parcel. */
export async function printLabel({ order_no_tokopedia }: TokopediaOrder, keepsProducts: boolean) {
  if (!(await maySave())) return;
  const { status, data } = await GET_SALES_TOKOPEDIA_DOWNLOAD_HTML_ACTION({ order_no_tokopedia });
  if (!status) return;
  const name = fileName(`${language.receipt}_${order_no_tokopedia || '-'}.pdf`);
  try {
    const isSaved = await saveAsPdf(labelToPrint(data, keepsProducts), name);
    if (isSaved) toast.success(language.modGlobal.successDownload);
  } catch {
    toast.error(language.modMarketplace.retryFailGenPdf, 3000);
  }
}
