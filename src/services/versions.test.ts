import { config } from './config';
import { getStoreAndroidVersion, getStoreIOSVersion, getStoreReleaseNotes, isNewerVersion } from './versions';

test.each([
  ['1.2.4', '1.2.3', true],
  ['1.3.0', '1.2.3', true],
  ['1.2.3', '1.2.3', false],
  ['1.9.0', '1.10.0', false],
  ['1.10.0', '1.9.0', true],
  ['1.2.30', '1.2.3', true],
  ['2.0', '1.9.9', true],
  ['1.2', '1.2.0', false],
  ['1.2.0.1', '1.2', true],
])('%s is newer than %s: %s', (version, than, expected) => {
  expect(isNewerVersion(version, than)).toBe(expected);
});

describe('the app store listing', () => {
  const respondWith = (status: number, body: string) =>
    jest
      .spyOn(globalThis, 'fetch')
      .mockResolvedValue({ status, text: async () => body, json: async () => JSON.parse(body) } as Response);

  beforeEach(() => {
    config.settings = { ...config.settings, playStorePage: 'https://store.test/app', appStoreId: '42' };
    config.settings.appStoreLookup = 'https://lookup.test/lookup';
  });
  afterEach(() => jest.restoreAllMocks());

  it('reads the version and release notes on Android', async () => {
    respondWith(
      200,
      `x[["7.0"]],[[["2.10.3"]],[[[31]]] <div itemprop="description">Faster<br>Safer</div> more<br>page`,
    );
    await expect(getStoreAndroidVersion()).resolves.toBe('2.10.3');
    await expect(getStoreReleaseNotes()).resolves.toBe('Faster\nSafer\n');
    respondWith(200, 'a page without either');
    await expect(getStoreAndroidVersion()).rejects.toThrow("Can't get android app version.");
    await expect(getStoreReleaseNotes()).resolves.toBe('');
    respondWith(404, '');
    await expect(getStoreAndroidVersion()).rejects.toThrow('URL is invalid.');
  });

  it('reads the version on iOS', async () => {
    const fetchSpy = respondWith(200, '{"results":[{"version":"2.10.3"}]}');
    await expect(getStoreIOSVersion()).resolves.toBe('2.10.3');
    expect(fetchSpy).toHaveBeenCalledWith(
      expect.stringMatching(/^https:\/\/lookup\.test\/lookup\?id=42&country=id&\d+$/),
      expect.anything(),
    );
    respondWith(200, '{"results":[]}');
    await expect(getStoreIOSVersion()).rejects.toThrow('appID(42) is not released.');
  });
});
