import { language } from '@/languages';
import { askToSave, download } from '@/platform/files';
import { config } from '@/services/config';
import { setAuthToken } from '@/services/http';
import { loading, toast } from '@/state/overlays';
import { serveFetch } from '../../local-service/testing/fetch';
import { DOWNLOAD_ACTION, UPLOAD_MEDIA_ACTION } from './files';
import { DOWNLOAD_REPORT_ACTION } from './reports';

jest.mock('@/platform/files', () => ({
  askToSave: jest.fn(async () => true),
  download: jest.fn(async () => jest.fn()),
}));
jest.mock('@/utils/values', () => ({ ...jest.requireActual('@/utils/values'), wait: async () => undefined }));

const service = serveFetch();
service.db.insert('session', { user_id: 1, access_token: 'key' });
const fetched = jest.mocked(download);
const news: string[] = [];
jest.spyOn(toast, 'success').mockImplementation((text) => void news.push(text));
jest.spyOn(toast, 'error').mockImplementation((text) => void news.push(text));

beforeAll(() => {
  jest.spyOn(console, 'log').mockImplementation();
  Object.assign(config, { BASE_URL: 'https://api.shop.test', BASE_URL_STATIC: 'https://files.shop.test' });
  setAuthToken('key');
});

const ours = { Authorization: 'Bearer key' };

test.each([
  ['/x/export?q=a%20b&type=xlsx', false, 'https://api.shop.test/x/export?q=a%20b&type=xlsx', ours],
  ['https://FILES.shop.test/a b.pdf', true, 'https://FILES.shop.test/a%20b.pdf', ours],
  ['https://pictures.test/50% é.png', true, 'https://pictures.test/50%25%20%C3%A9.png', {}],
  ['https://api.shop.test@evil.test/', true, 'https://api.shop.test@evil.test/', {}],
  ['https://api.shop.test.evil.test/', true, 'https://api.shop.test.evil.test/', {}],
  ['http://api.shop.test/', true, 'http://api.shop.test/', {}],
])('%s is requested with the token only on our own hosts', async (path, absolute, address, headers) => {
  await DOWNLOAD_ACTION(path, 'a.pdf', absolute);
  expect(fetched).toHaveBeenLastCalledWith(address, 'a.pdf', headers, undefined);
});

test('a failed download shows an error and hides the overlay', async () => {
  news.length = 0;
  fetched.mockRejectedValueOnce(new Error('status 500'));
  await DOWNLOAD_ACTION('/x', '../../etc/passwd');
  expect(fetched.mock.lastCall?.[1]).toBe('-..-etc-passwd');
  expect(news).toEqual([language.download_failed]);
  expect(loading.get()).toBe(false);
});

test.each([
  [
    'https://pages.test/download/api/s/a%20b.pdf?day=1%262',
    'https://api.shop.test/api/s/a%20b.pdf?day=1%262',
  ],
  ['https://api.shop.test@evil.test/x.pdf', 'https://api.shop.test/x.pdf'],
])('a report file is downloaded from the service, whatever host the link has: %s', async (link, address) => {
  await DOWNLOAD_REPORT_ACTION(link, '..%2F../Sales%20Report%20May.xlsx');
  expect(fetched).toHaveBeenLastCalledWith(address, 'Sales_Report_May.xlsx', ours, undefined);
});

test('no file is requested with a token that the service refuses', async () => {
  news.length = 0;
  fetched.mockClear();
  service.plan('GET /api/user', { status: 401 });
  await DOWNLOAD_ACTION('/x', 'a.pdf');
  expect(fetched).not.toHaveBeenCalled();
  expect(news).toEqual([language.download_failed]);
});

test('a report is not downloaded without the storage permission', async () => {
  news.length = 0;
  fetched.mockClear();
  jest.mocked(askToSave).mockResolvedValueOnce(false);
  await DOWNLOAD_REPORT_ACTION('https://api.shop.test/x.pdf', 'x.pdf');
  expect(fetched).not.toHaveBeenCalled();
  expect(news).toEqual([language.shoul_allow_storage_access]);
});

test.each([
  [200, { status: 500, message: 'Too big' }, false],
  [500, { data: {} }, false],
  [200, { data: {} }, true],
])('an upload with status %s and body %j succeeds: %s', async (status, body, hasWorked) => {
  service.plan('/upload', { status, body });
  expect(await UPLOAD_MEDIA_ACTION(new FormData(), '/upload')).toMatchObject({ status: hasWorked });
});
