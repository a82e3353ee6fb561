import { PermissionsAndroid, Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

/** Offline or after a server error the manager waits for hours, which would keep the loading overlay up. */
const STALL_TIMEOUT = 60_000;

/** The manager reads its destination as a URI. */
const safeName = (name: string) => name.replace(/[#%]/g, '-');

const hasScopedStorage = () => Number(Platform.Version) >= 29;

const destinationOf = (name: string) =>
  hasScopedStorage()
    ? { storeInDownloads: true }
    : { path: `${ReactNativeBlobUtil.fs.dirs.LegacyDownloadDir}/${name}` };

/** Before Android 10 the manager throws in native code unless the app may write to storage. */
export const canUseManager = async () =>
  hasScopedStorage() || PermissionsAndroid.check('android.permission.WRITE_EXTERNAL_STORAGE');

/** Downloads into Android's public Downloads folder, with the system's notification. */
export async function downloadWithManager(url: string, name: string, headers: Record<string, string>) {
  const title = safeName(name);
  const task = ReactNativeBlobUtil.config({
    addAndroidDownloads: {
      useDownloadManager: true,
      notification: true,
      title,
      description: 'Document',
      ...destinationOf(title),
    },
  }).fetch('GET', url, headers);

  const cancelLater = () => setTimeout(() => task.cancel(), STALL_TIMEOUT);
  let timer = cancelLater();
  let received = 0;
  task.progress((bytes) => {
    if (Number(bytes) === received) return;
    received = Number(bytes);
    clearTimeout(timer);
    timer = cancelLater();
  });
  try {
    await task;
  } finally {
    clearTimeout(timer);
  }
}
