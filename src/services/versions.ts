import { system } from '@/platform/system';
import { tryParseInt } from '@/utils/values';
import { config } from './config';

/** Compares numerically, so that 1.10.0 is newer than 1.9.0. */
export function isNewerVersion(version: string, than: string) {
  const [numbers, others] = [version, than].map((text) => text.split('.').map(tryParseInt)) as [
    number[],
    number[],
  ];
  const place = numbers.findIndex((number, index) => number !== (others[index] ?? 0));
  return place >= 0 && numbers[place]! > (others[place] ?? 0);
}

async function readPage() {
  const response = await fetch(config.settings.playStorePage);
  if (response.status !== 200) throw new Error('URL is invalid.');
  return response.text();
}

type Listing = { results?: { version: string; releaseNotes?: string }[] };

async function readListing() {
  const { appStoreLookup, appStoreId } = config.settings;
  const response = await fetch(`${appStoreLookup}?id=${appStoreId}&country=id&${Date.now()}`, {
    headers: { 'cache-control': 'no-cache' },
  });
  return ((await response.json()) as Listing).results?.[0];
}

export async function getStoreAndroidVersion() {
  const found = /\[\[\[(["'])(\d+(?:\.\d+)+)\1\]\],/.exec(await readPage());
  if (!found) throw new Error("Can't get android app version.");
  return found[2]!;
}

export async function getStoreIOSVersion() {
  const found = await readListing();
  if (!found) throw new Error(`appID(${config.settings.appStoreId}) is not released.`);
  return String(found.version);
}

/** The latest version in the App Store or Play Store. */
export const getStoreVersion = () => (system === 'ios' ? getStoreIOSVersion() : getStoreAndroidVersion());

export async function getStoreReleaseNotes() {
  if (system === 'ios') return (await readListing())?.releaseNotes;
  const [, description] = (await readPage()).split('<div itemprop="description">');
  if (description === undefined) return '';
  const [notes = ''] = description.split('</div>');
  return notes
    .split('<br>')
    .map((line) => `${line}\n`)
    .join('');
}
