import { sendForm, toForm, UPLOAD_FILE_MOBILE_STORE_ACTION } from '@/actions/ServiceFacade';
import type { PickedPhoto } from '@/platform/media';

/** Uploads a picture without resizing it; `stored` is undefined on failure. */
export async function storePicture({ path: uri, mime: type, name }: PickedPhoto) {
  const form = toForm({ file: { uri, type, name: name || `${Date.now()}.jpg` } });
  const { status, data, body } = await sendForm(UPLOAD_FILE_MOBILE_STORE_ACTION, form);
  return { stored: status ? data?.[0] : undefined, body };
}
