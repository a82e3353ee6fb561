import { plainText } from '@/utils/values';
import { maySave, permissionTexts, saveFile } from './files';

/** Drops the link's host: report files are always downloaded from the service. */
function pathOfReport(address: string) {
  const path = address.replace('download/', '').replace(/^[a-z][\w+.-]*:\/*[^/]*/i, '');
  return `/${path.replace(/^\/+/, '')}`;
}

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
