import { language } from '@/languages';
import { shrinkPhoto, type PickedPhoto } from '@/platform/media';
import { pathOf, type Endpoint } from '@/services/endpoint';
import { pinStore } from '@/services/pinStore';
import { toast } from '@/state/overlays';
import type { Id } from '@/state/records';
import { messageOf } from '@/utils/values';
import { toForm, UPLOAD_MEDIA_ACTION } from './files';

const MAX_PIXELS = 1024;

/** Downscales and uploads a photo. On failure it reports the error and resolves with undefined. */
export async function sendPhoto<Data>(
  endpoint: Endpoint,
  photo: PickedPhoto,
  more: Record<string, Id> = {},
): Promise<Data | undefined> {
  const inStore = pinStore();
  try {
    const { uri } = await shrinkPhoto(photo, MAX_PIXELS);
    const form = await toForm({ file: { uri, type: 'image/jpeg', name: 'images.jpeg' }, ...more });
    const { status, data } = await inStore(() => UPLOAD_MEDIA_ACTION<Data>(form, pathOf(endpoint)));
    return status ? (data as Data) : undefined;
  } catch (error) {
    console.warn('[RESIZE ERROR]: ', messageOf(error));
    toast.error(language.somethingWentWrong);
    return undefined;
  }
}
