import { toQR } from 'toqr';
import { png, type Color } from './png';

/** Longer texts are cut, so that the code still fits the smallest picture. */
const MAX_BYTES = 106;

function qrModules(text: string) {
  const modules = toQR(Buffer.from(text).subarray(0, MAX_BYTES));
  const size = Math.sqrt(modules.length);
  return Array.from({ length: size }, (_, row) => modules.subarray(row * size, (row + 1) * size));
}

export const BANNER: Color = [10, 132, 198];

/** A QR code centred on an image of the given size. */
export function qrPicture(
  text: string,
  width = 480,
  height = width,
  backgroundColor: Color = [255, 255, 255],
): Buffer {
  const modules = qrModules(text);
  const scale = Math.floor((Math.min(width, height) * 0.9) / (modules.length + 8));
  const side = scale * (modules.length + 8);
  const [left, top] = [(width - side) >> 1, (height - side) >> 1];
  return png(width, height, [backgroundColor, [255, 255, 255], [31, 42, 55]], (x, y) => {
    if (x < left || y < top || x >= left + side || y >= top + side) return 0;
    return modules[Math.floor((y - top) / scale) - 4]?.[Math.floor((x - left) / scale) - 4] ? 2 : 1;
  });
}
