import { File } from 'expo-file-system';
import { PermissionsAndroid, Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { download } from './files';

jest.mock('react-native-blob-util', () => ({
  config: jest.fn(),
  fs: { dirs: { LegacyDownloadDir: '/sdcard/Download' } },
}));
jest.mock('expo-file-system', () => ({
  File: Object.assign(jest.fn(), { downloadFileAsync: jest.fn() }),
  Paths: {},
}));
jest.useFakeTimers();

const FILE_URL = 'https://api.shop.test/export';
const HEADERS = { Authorization: 'Bearer key' };

async function startDownload(version: number, mayWrite = true) {
  jest.clearAllMocks();
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(mayWrite);
  const manager = { finish() {}, fail(_error: Error) {}, report(_bytes: number) {} };
  const task = Object.assign(new Promise<void>((finish, fail) => Object.assign(manager, { finish, fail })), {
    progress: (report: typeof manager.report) => Object.assign(manager, { report }),
    cancel: () => manager.fail(new Error('canceled')),
  });
  const fetch = jest.fn(() => task);
  jest.mocked(ReactNativeBlobUtil.config).mockReturnValue({ fetch } as never);
  const onSettled = jest.fn();
  download(FILE_URL, 'Order #1.pdf', HEADERS).then(() => onSettled('saved'), onSettled);
  await jest.advanceTimersByTimeAsync(0);
  return { manager, fetch, onSettled };
}

test.each([
  [35, { storeInDownloads: true, title: 'Order -1.pdf' }],
  [28, { path: '/sdcard/Download/Order -1.pdf' }],
])('on API level %s the download manager saves the file and announces it', async (version, destination) => {
  const { manager, fetch, onSettled } = await startDownload(version);
  expect(jest.mocked(ReactNativeBlobUtil.config).mock.lastCall?.[0].addAndroidDownloads).toMatchObject({
    useDownloadManager: true,
    notification: true,
    description: 'Document',
    ...destination,
  });
  expect(fetch).toHaveBeenCalledWith('GET', FILE_URL, HEADERS);
  expect(onSettled).not.toHaveBeenCalled();
  manager.finish();
  await jest.advanceTimersByTimeAsync(0);
  expect(onSettled).toHaveBeenCalledWith('saved');
});

test('an old Android without the storage permission downloads into the app', async () => {
  const { fetch, onSettled } = await startDownload(28, false);
  expect(fetch).not.toHaveBeenCalled();
  expect(File.downloadFileAsync).toHaveBeenCalled();
  expect(onSettled).toHaveBeenCalledWith('saved');
});

test('a slow download continues, and one that stalls for a minute fails', async () => {
  const { manager, onSettled } = await startDownload(35);
  for (const bytes of [100, 200, 300]) {
    manager.report(bytes);
    await jest.advanceTimersByTimeAsync(50_000);
  }
  expect(onSettled).not.toHaveBeenCalled();
  manager.report(300);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(onSettled).toHaveBeenCalledWith(new Error('canceled'));
});
