import { File } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';
import { isInDownloads, ownFile } from './files';
import { system } from './system';

/** Saves a page as a PDF and offers to open it; false where the user is left to save it. */
export async function saveAsPdf(html: string, name: string) {
  const { uri } = await printToFileAsync({ html });
  const file = ownFile(name);
  await new File(uri).copy(file, { overwrite: true });
  // Some versions of Android let no app write to the common folder.
  const isSaved = system === 'ios' || (await isInDownloads(file));
  void shareAsync(file.uri, { mimeType: 'application/pdf' }).catch(() => undefined);
  return isSaved;
}
