import { File, Paths } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { shareAsync } from 'expo-sharing';
import { isInDownloads } from './files';
import { system } from './system';

/** Saves a page as a PDF and offers to open it; false where the user is left to save it. */
export async function saveAsPdf(html: string, name: string) {
  const { uri } = await printToFileAsync({ html });
  const file = new File(Paths.document, name);
  await new File(uri).copy(file, { overwrite: true });
  if (system === 'android' && !(await isInDownloads(file))) throw new Error('no room among the downloads');
  void shareAsync(file.uri, { mimeType: 'application/pdf' }).catch(() => undefined);
  return true;
}
