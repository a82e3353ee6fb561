/*
 * Encodes a PNG by asking a callback for the palette index of each pixel, then compressing the
 * rows and wrapping them in chunks.
 */
import { crc32, deflateSync } from 'node:zlib';

export type Color = [red: number, green: number, blue: number];

/**
 * The length counts the data alone, while the checksum also covers the type.
 */
const chunk = (type: string, data: Buffer): Buffer => {
  const body = Buffer.concat([Buffer.from(type, 'latin1'), data]);
  const frame = Buffer.alloc(8);
  frame.writeUInt32BE(data.length, 0);
  frame.writeUInt32BE(crc32(body), 4);
  return Buffer.concat([frame.subarray(0, 4), body, frame.subarray(4)]);
};

/** An indexed-colour PNG: `pixel` returns a palette index. */
export function png(
  width: number,
  height: number,
  palette: Color[],
  pixel: (x: number, y: number) => number,
): Buffer {
  const head = Buffer.alloc(13);
  head.writeUInt32BE(width, 0);
  head.writeUInt32BE(height, 4);
  // Bit depth 8 and colour type 3, meaning palette indexes.
  head.set([8, 3, 0, 0, 0], 8);
  // Each row starts with a filter byte, left at 0 for "no filter".
  const rows = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) {
    for (let x = 0; x < width; x++) rows[y * (width + 1) + x + 1] = pixel(x, y);
  }
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', head),
    chunk('PLTE', Buffer.from(palette.flat())),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ]);
}
