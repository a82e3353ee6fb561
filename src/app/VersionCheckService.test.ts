import { storage } from '@/platform/storage';
import { config } from '@/services/config';
import { info } from '@/state/overlays';
import { formatWithLocale } from '@/utils/dates';
import { VersionCheckService } from './VersionCheckService';

const show = jest.spyOn(info, 'show').mockImplementation();
const today = formatWithLocale();

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  show.mockClear();
  config.settings = { ...config.settings, playStorePage: 'https://store.test/app' };
  await storage.remove('newVersionSkip', 'readVersionInfo1.9.0');
  VersionCheckService.cv = '1.9.0';
  VersionCheckService.sv = '';
  Object.assign(globalThis, { __DEV__: false });
});
afterEach(() => Object.assign(globalThis, { __DEV__: true }));

type Kept = Record<string, string>;

test.each<[string, string | undefined, Kept, [string, number] | undefined]>([
  ['a newer version is offered', '1.10.0', {}, ['NV', 15_000]],
  ['it is not offered again on the day it was put off', '1.10.0', { newVersionSkip: today }, undefined],
  ['it is offered again the day after', '1.10.0', { newVersionSkip: '2020-01-01' }, ['NV', 15_000]],
  ['the published version tells what is new', '1.9.0', {}, ['NVI', 10_000]],
  ['it tells so once', '1.9.0', { 'readVersionInfo1.9.0': '1' }, undefined],
  ['a version ahead of the store says nothing', '1.8.9', {}, undefined],
  ['a store that can’t be read says nothing', undefined, {}, undefined],
])('%s', async (_name, published, kept, expected) => {
  for (const [key, value] of Object.entries(kept)) await storage.set(key, value);
  globalThis.fetch = jest.fn(async () => ({
    status: published ? 200 : 500,
    text: async () => `[[["${published}"]],`,
  })) as unknown as typeof fetch;
  await VersionCheckService.listen();
  jest.advanceTimersByTime((expected?.[1] ?? 20_000) - 1);
  expect(show).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  const prompts = expected ? [[{ type: expected[0], data: { store_version: published } }]] : [];
  expect(show.mock.calls).toEqual(prompts);
});

test('a postponed version is forgotten once it is installed, and a development build never checks', async () => {
  await storage.set('newVersionSkip', today);
  globalThis.fetch = jest.fn(async () => ({
    status: 200,
    text: async () => '[[["1.9.0"]],',
  })) as unknown as typeof fetch;
  await VersionCheckService.listen();
  await expect(storage.get('newVersionSkip')).resolves.toBeNull();
  Object.assign(globalThis, { __DEV__: true });
  await VersionCheckService.listen();
  expect(fetch).toHaveBeenCalledTimes(1);
});
