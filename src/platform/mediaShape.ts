import type { PickedFile } from './files';

/** The longest side of a picture that goes to the service. */
export const MAX_PHOTO_SIDE = 1536;

export type PickedPhoto = PickedFile & {
  path: string;
  mime: string;
  width: number;
  height: number;
  size?: number;
};

export type PickedDocument = PickedFile & { type: string; name: string; size?: number };

/** The same proportions within the most that it may be; a small picture stays as it is. */
export function sizeWithin(width: number, height: number, mostWide = MAX_PHOTO_SIDE, mostHigh = mostWide) {
  const scale = Math.min(1, mostWide / width, mostHigh / height);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
