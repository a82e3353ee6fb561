import { language } from '@/languages';
import { messageOf, wait } from '@/utils/values';
import { formatFor } from './mediaTypes';

/** The picker resolves while it is still sliding away, and iOS presents nothing during that time. */
const PICKER_DISMISSAL = 700;

/** Opens a free-form cropper; resolves with undefined when the user cancels. Linked on iOS only. */
export async function cropPhoto(imageUri: string, type?: string) {
  const { default: cropTool } = await import('@bsky.app/expo-image-crop-tool');
  await wait(PICKER_DISMISSAL);
  try {
    const { path, width, height, mimeType, size } = await cropTool.openCropperAsync({
      imageUri,
      format: formatFor(type),
      cancelButtonText: language.cancel,
      doneButtonText: language.done,
    });
    return { uri: path, width, height, mimeType, fileSize: size };
  } catch (error) {
    // The library rejects on a cancel too.
    console.log('[IMAGE PICKER]: ', messageOf(error));
    return undefined;
  }
}
