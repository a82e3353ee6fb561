import { Directory, File, Paths } from 'expo-file-system';
import { shareAsync } from 'expo-sharing';
import { PermissionsAndroid, Platform } from 'react-native';

/** A file that the user has picked or that the app has made. */
export type PickedFile = { uri: string; type?: string | null; name?: string | null };

/** The folder in which merchants look for what they have downloaded. */
const DOWNLOADS = 'file:///storage/emulated/0/Download';

const RATIONALE = {
  title: 'Zemtak Office Permission',
  message: 'Allow Zemtak Office to access photos, media, and files on your device?',
  buttonNeutral: 'Ask Me Later',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

/** Older systems ask the user before an app may write to the common folder; false when the user refuses. */
export async function askToSave(words: Partial<typeof RATIONALE> = {}) {
  if (Platform.OS !== 'android' || Number(Platform.Version) >= 33) return true;
  const permission = 'android.permission.WRITE_EXTERNAL_STORAGE';
  return (await PermissionsAndroid.request(permission, { ...RATIONALE, ...words })) === 'granted';
}

/** A file in the app's own folder. Android takes these three signs for a broken address. */
export const ownFile = (name: string) => new File(Paths.document, name.replace(/[[\]^]/g, '-'));

/** Puts a copy into the common folder, where the system has one. */
export async function isInDownloads(file: File) {
  if (Platform.OS !== 'android') return false;
  try {
    await file.copy(new Directory(DOWNLOADS), { overwrite: true });
    return true;
  } catch {
    return false;
  }
}

async function fetchInto(file: File, address: string, request: { method: string; headers: Headers }) {
  const response = await fetch(address, request);
  if (!response.ok) throw new Error(`status ${response.status}`);
  file.write(new Uint8Array(await response.arrayBuffer()));
}

type Headers = Record<string, string>;

/**
 * Saves the file at an address; an error status rejects. The returned function opens the share sheet for a file
 * that is not in the Downloads folder, and resolves when the sheet closes.
 */
export async function download(address: string, name: string, headers: Headers, method = 'GET') {
  // The download manager can only GET. Its library is linked on Android alone.
  if (Platform.OS === 'android' && method === 'GET') {
    const { canUseManager, downloadWithManager } = await import('./downloadManager');
    if (await canUseManager()) {
      await downloadWithManager(address, name, headers);
      return async () => undefined;
    }
  }
  const file = ownFile(name);
  if (method === 'GET') await File.downloadFileAsync(address, file, { headers, idempotent: true });
  else await fetchInto(file, address, { method, headers });
  if (await isInDownloads(file)) return async () => undefined;
  return () => shareAsync(file.uri).catch(() => undefined);
}

/** Saves a document and tells where it lies, for a page that shows it. */
export async function cacheDocument(address: string, name: string, headers: Headers) {
  const file = ownFile(name);
  await File.downloadFileAsync(address, file, { headers, idempotent: true });
  await isInDownloads(file);
  return file.uri;
}

/** The part of a form that carries a file. The `fetch` of devices opens no `uri`: it asks a part for its bytes. */
export const filePart = async ({ uri, type, name }: PickedFile) =>
  ({
    type: type || 'image/jpeg',
    name: name || 'images.jpeg',
    bytes: () => new File(uri).bytes(),
  }) as unknown as Blob;
