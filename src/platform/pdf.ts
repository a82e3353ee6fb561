import { File } from 'expo-file-system';
import { printToFileAsync } from 'expo-print';
import { appFile, isInDownloads, openDocument } from './files';
import { system } from './system';

/** Saves HTML as a PDF and opens it; false if the user still has to save it from there. */
export async function saveAsPdf(html: string, name: string) {
  const { uri } = await printToFileAsync({ html });
  const file = appFile(name);
  await new File(uri).copy(file, { overwrite: true });
  // Some Android versions don't let apps write to the Downloads folder.
  const isSaved = system === 'ios' || (await isInDownloads(file));
  void openDocument(file);
  return isSaved;
}
