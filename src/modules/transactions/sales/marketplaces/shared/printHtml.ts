import { maySave } from '@/actions/ServiceFacade';
import { language } from '@/languages';
import { saveAsPdf } from '@/platform/pdf';
import { toast } from '@/state/overlays';
import { fileName } from '@/utils';

/** Saves HTML as a PDF. `load` runs once storage access is granted, and reports its own failure. */
export async function printHtml(name: string, load: () => Promise<string | undefined>) {
  if (!(await maySave())) return;
  const html = await load();
  if (html === undefined) return;
  try {
    if (await saveAsPdf(html, fileName(`${name}.pdf`))) toast.success(language.modGlobal.successDownload);
  } catch {
    toast.error(language.modMarketplace.retryFailGenPdf, 3000);
  }
}
