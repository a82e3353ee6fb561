import { language } from '@/languages';
import { appendFile, askToSave, cacheDocument, download, type PickedFile } from '@/platform/files';
import { config } from '@/services/config';
import { pathOf, type Endpoint, type Ids, type ListQuery } from '@/services/endpoint';
import { accessToken, bearerHeader } from '@/services/http';
import { byBodyOrError, perform } from '@/services/factories';
import { pinStore } from '@/services/pinStore';
import { ensureToken } from '@/services/renewal';
import { loading, toast } from '@/state/overlays';
import { fileName } from '@/utils/files';
import { messageOf, wait } from '@/utils/values';

/** Percent-encodes a URL without encoding existing escapes twice. */
const escapeAddress = (address: string) => encodeURI(address).replace(/%25([\da-f]{2})/gi, '%$1');

const hostOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase();

/** The bearer token goes to the service's own hosts only. */
async function headersFor(address: string) {
  const { BASE_URL, BASE_URL_STATIC } = config;
  const isOurs = [BASE_URL, BASE_URL_STATIC].some((base) => base && hostOf(base) === hostOf(address));
  if (!isOurs) return {};
  if (!(await ensureToken())) throw new Error('status 401');
  return bearerHeader();
}

function reportFailure(error: unknown) {
  console.log('[ERROR]: ', messageOf(error));
  // If the session has ended, the user is told that.
  if (accessToken()) toast.error(language.download_failed);
}

type Saving = {
  /** `path` is an absolute URL. */
  absolute?: boolean;
  method?: 'GET' | 'POST';
  /** No loading overlay. */
  isQuiet?: boolean;
};

/** Downloads a file to the device and reports the result to the user. */
export async function saveFile(path: string, name: string, { absolute, method, isQuiet }: Saving = {}) {
  const busy = isQuiet ? undefined : loading;
  busy?.show();
  try {
    const address = escapeAddress(absolute ? path : config.BASE_URL + path);
    const present = await download(address, fileName(name), await headersFor(address), method);
    busy?.hide();
    await wait(500);
    const shown = present();
    toast.success(language.download_success);
    await shown;
    return true;
  } catch (error) {
    reportFailure(error);
    busy?.hide();
    return false;
  }
}

export const permissionTexts = () => ({
  title: language.permission_header,
  message: language.permission_media,
  buttonNeutral: language.modGlobal.later,
  buttonNegative: language.modGlobal.cancel,
  buttonPositive: language.modGlobal.okay,
});

/**
 * Asks for the storage permission where the OS needs it. `texts` replace those of the platform's English
 * dialog. `onRefusal` informs the user, and returns true to save anyway.
 */
export async function maySave(
  texts: Parameters<typeof askToSave>[0] = permissionTexts(),
  onRefusal: () => boolean | void = () => toast.error(language.shoul_allow_storage_access),
) {
  try {
    return (await askToSave(texts)) || onRefusal() === true;
  } catch {
    return false;
  }
}

export async function DOWNLOAD_ACTION(path: string, name: string, absolute = false, method?: 'GET' | 'POST') {
  // After a refusal, the file goes to the app's own folder, which needs no permission.
  const goesOn = await maySave({}, () => true);
  return goesOn && saveFile(path, name, { absolute, method });
}

/** Factory for an action that downloads from `endpoint`. */
export const saveDocument =
  (endpoint: Endpoint, method?: 'GET' | 'POST') => (query: ListQuery, name: string, id?: Ids) =>
    DOWNLOAD_ACTION(pathOf(endpoint, { query, id }), name, false, method);

/** Factory for an action that downloads a document for preview and resolves with its local path. */
export const savePreview =
  (endpoint: Endpoint) =>
  async (query: ListQuery = {}) => {
    const now = new Date();
    const name = `document_${now.getTime() + Math.floor(now.getSeconds() / 2)}.pdf`;
    const address = config.BASE_URL + pathOf(endpoint, { query });
    try {
      return { status: true, data: await cacheDocument(address, name, await headersFor(address)) };
    } catch (error) {
      reportFailure(error);
      return { status: false, data: undefined };
    }
  };

export async function toForm(fields: Record<string, string | number | PickedFile>) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    if (typeof value === 'object') await appendFile(form, name, value);
    else form.append(name, String(value));
  }
  return form;
}

/** The store is pinned first, since the user may switch while the form's files are being read. */
export async function sendForm<Result>(
  action: (form: FormData) => Promise<Result>,
  pending: Promise<FormData>,
) {
  const inStore = pinStore();
  const form = await pending;
  return inStore(() => action(form));
}

export type StoredMedia = { file_name?: string | null; url?: string; width?: number; height?: number };

export const UPLOAD_MEDIA_ACTION = <Data = StoredMedia>(form: FormData, path = '') =>
  perform<Data>({
    name: 'UPLOAD_MEDIA_ACTION',
    method: 'POST',
    path,
    body: form,
    judge: byBodyOrError,
    pick: (body) => (body.data ?? body) as Data,
    done: 'upload_success',
  });
