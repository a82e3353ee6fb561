import { language } from '@/languages';
import { askToSave } from '@/platform/files';
import { toast } from '@/state/overlays';
import { plainText } from '@/utils/values';
import { saveFile } from './files';

/** The host that a page names doesn't count: its files lie with the service itself. */
export function pathOfReport(address: string) {
  const path = address.replace('download/', '').replace(/^[a-z][\w+.-]*:\/*[^/]*/i, '');
  return `/${path.replace(/^\/+/, '')}`;
}

/** Saves a file that the report page offers, while the page stays in sight. */
export async function DOWNLOAD_REPORT_ACTION(address: string, name: string) {
  try {
    const isAllowed = await askToSave({
      title: language.permission_header,
      message: language.permission_media,
      buttonNeutral: 'Later',
      buttonPositive: 'Ok',
    });
    if (!isAllowed) return toast.error(language.shoul_allow_storage_access);
  } catch {
    return;
  }
  const [file = ''] = plainText(name).split(/[/\\]/).slice(-1);
  await saveFile(pathOfReport(address), file.replace(/ /g, '_'), { isQuiet: true });
}
