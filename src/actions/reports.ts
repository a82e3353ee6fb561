import { plainText } from '@/utils/values';
import { maySave, permissionTexts, saveFile } from './files';

/** The host that a page names doesn't count: its files lie with the service itself. */
function pathOfReport(address: string) {
  const path = address.replace('download/', '').replace(/^[a-z][\w+.-]*:\/*[^/]*/i, '');
  return `/${path.replace(/^\/+/, '')}`;
}

/** Saves a file that the report page offers, while the page stays in sight. */
export async function DOWNLOAD_REPORT_ACTION(address: string, name: string) {
  if (
    !(await maySave({
      ...permissionTexts(),
      buttonNeutral: 'Later',
      buttonNegative: 'Cancel',
      buttonPositive: 'Ok',
    }))
  )
    return;
  const [file = ''] = plainText(name).split(/[/\\]/).slice(-1);
  await saveFile(pathOfReport(address), file.replace(/ /g, '_'), { isQuiet: true });
}
