import type { PickedFile } from './files';

/** Maximum side length of an uploaded image. */
export const MAX_PHOTO_SIDE = 1536;

export type PickedPhoto = PickedFile & {
  path: string;
  mime: string;
  width: number;
  height: number;
  size?: number;
};

/** In a JPEG, transparent pixels turn black. */
export const formatFor = (type?: string | null) => (/png|webp|gif/.test(type ?? '') ? 'png' : 'jpeg');

export type PickedDocument = PickedFile & { type: string; name: string; size?: number };

/** Scales down to fit, keeping the aspect ratio; never scales up. */
export function sizeWithin(
  width: number,
  height: number,
  maxPhotoWidth = MAX_PHOTO_SIDE,
  maxPhotoHeight = maxPhotoWidth,
) {
  const scale = Math.min(1, maxPhotoWidth / width, maxPhotoHeight / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
