import { sendForm, toForm, UPLOAD_FILE_MOBILE_STORE_ACTION } from '@/actions/ServiceFacade';
import type { PickedPhoto } from '@/platform/media';

/** Sends a picture as it was picked; `stored` is absent where the service has not taken it. */
export async function storePicture({ path: uri, mime: type, name }: PickedPhoto) {
  const form = toForm({ file: { uri, type, name: name || `${Date.now()}.jpg` } });
  const { status, data, body } = await sendForm(UPLOAD_FILE_MOBILE_STORE_ACTION, form);
  return { stored: status ? data[0] : undefined, body };
}
