/*
 * Turns a text into a QR code, as a grid of modules or as a PNG. The text becomes data bytes,
 * correction bytes follow them, and the bits are then laid into a grid whose fixed patterns are
 * already drawn. That order matters, because the data fills whatever cells are still undefined.
 * The picture scales the grid by whole pixels and centres it on a coloured ground.
 */
import { png, type Color } from './png';

/** Data and correction bytes of the five smallest codes at the lowest level of correction, which one block holds. */
const SIZES: [data: number, correction: number][] = [
  [19, 7],
  [34, 10],
  [55, 15],
  [80, 20],
  [108, 26],
];

/**
 * Powers of two in the field of 256 elements, and their logarithms. A doubling past 255 is folded
 * back with 0x11d, so 128 is followed by 256 ^ 285 = 29. Zero has no logarithm, hence the check in
 * `multiply`.
 */
const EXP: number[] = [];
const LOG: number[] = [];
for (let value = 1, power = 0; power < 255; power++) {
  EXP[power] = value;
  LOG[value] = power;
  value = (value << 1) ^ (value > 127 ? 0x11d : 0);
}
const multiply = (a: number, b: number) => (a && b ? EXP[(LOG[a]! + LOG[b]!) % 255]! : 0);

function correction(data: number[], length: number): number[] {
  let generator = [1];
  for (let power = 0; power < length; power++) {
    const next = [...generator, 0];
    // `next` begins as the generator times x; this adds the generator times the new root, one
    // place lower.
    generator.forEach((factor, index) => (next[index + 1]! ^= multiply(factor, EXP[power]!)));
    generator = next;
  }
  const rest = [...data, ...Array<number>(length).fill(0)];
  // Long division: the generator starts with 1, so each step clears the byte at `index`, and what
  // is left behind the data is the remainder.
  for (let index = 0; index < data.length; index++) {
    const factor = rest[index]!;
    generator.forEach((part, place) => (rest[index + place]! ^= multiply(part, factor)));
  }
  return rest.slice(data.length);
}

function encode(text: string): { bits: string; version: number } {
  const bytes = [...Buffer.from(text, 'utf8')].slice(0, 106);
  // Mode, length and end mark take 4 + 8 + 4 bits, which are the two extra bytes: 17 bytes of text
  // fit version 1, 18 need version 2. The cut at 106 means that a size is always found.
  const version = SIZES.findIndex(([data]) => bytes.length + 2 <= data) + 1;
  const [size, extra] = SIZES[version - 1]!;
  const binary = (value: number, length: number) => value.toString(2).padStart(length, '0');
  let bits = `0100${binary(bytes.length, 8)}${bytes.map((byte) => binary(byte, 8)).join('')}0000`.slice(
    0,
    size * 8,
  );
  bits = bits.padEnd(Math.ceil(bits.length / 8) * 8, '0');
  const data = bits.match(/.{8}/g)!.map((part) => parseInt(part, 2));
  // The xor switches the filler between 0xec and 0x11.
  for (let filler = 0xec; data.length < size; filler ^= 0xec ^ 0x11) data.push(filler);
  return { bits: [...data, ...correction(data, extra)].map((byte) => binary(byte, 8)).join(''), version };
}

/** The dark and light modules of a text, up to 106 bytes long. */
export function qrModules(text: string): boolean[][] {
  const { bits, version } = encode(text);
  const size = 17 + 4 * version;
  const grid: (boolean | undefined)[][] = Array.from({ length: size }, () =>
    Array<boolean | undefined>(size).fill(undefined),
  );
  const set = (x: number, y: number, dark: boolean) => {
    // Rings around the corner squares reach past the edge, and those cells are dropped.
    if (x >= 0 && y >= 0 && x < size && y < size) grid[y]![x] = dark;
  };
  const ring = (x: number, y: number, radius: number, dark: (distance: number) => boolean) => {
    for (let dy = -radius; dy <= radius; dy++)
      for (let dx = -radius; dx <= radius; dx++)
        set(x + dx, y + dy, dark(Math.max(Math.abs(dx), Math.abs(dy))));
  };
  for (let index = 8; index < size - 8; index++) {
    set(index, 6, index % 2 === 0);
    set(6, index, index % 2 === 0);
  }
  // Distance 2 is the light ring inside each corner square, distance 4 the light border that parts
  // it from the data.
  for (const [x, y] of [
    [3, 3],
    [size - 4, 3],
    [3, size - 4],
  ])
    ring(x!, y!, 4, (distance) => distance !== 2 && distance !== 4);
  if (version > 1) ring(size - 7, size - 7, 2, (distance) => distance !== 1);
  // The format for this level and the mask used below, with its own correction.
  const format = '111011111000100';
  for (let index = 0; index < 15; index++) {
    const dark = format[index] === '1';
    // The first copy of the format bends around the upper left square and steps over row and
    // column 6, which hold the timing lines.
    set(index < 6 ? index : index < 8 ? index + 1 : 8, index < 8 ? 8 : index === 8 ? 7 : 14 - index, dark);
    if (index < 7) set(8, size - 1 - index, dark);
    else set(size - 15 + index, 8, dark);
  }
  set(8, size - 8, true);
  let next = 0;
  for (let right = size - 1, up = true; right > 0; right -= 2, up = !up) {
    // Column 6 is a timing line, so the pairs shift by one and go on with 5 and 4.
    if (right === 6) right--;
    for (let step = 0; step < size; step++) {
      const y = up ? size - 1 - step : step;
      // The mask flips each bit where x + y is even. Cells left after the last bit count as 0 and
      // are masked too.
      for (const x of [right, right - 1])
        if (grid[y]![x] === undefined) grid[y]![x] = (bits[next++] === '1') !== ((x + y) % 2 === 0);
    }
  }
  return grid as boolean[][];
}

/** The ground of a banner. */
export const BANNER: Color = [10, 132, 198];

/** The code as a picture, in the middle of a sheet of the given shape. */
export function qrPicture(
  text: string,
  width = 480,
  height = width,
  ground: Color = [255, 255, 255],
): Buffer {
  const modules = qrModules(text);
  // The 8 leaves four light modules on each side. At 480 pixels a version 1 code gives 432 / 29,
  // so 14 pixels a module and a side of 406. A sheet too small for one pixel a module shows only
  // its ground.
  const scale = Math.floor((Math.min(width, height) * 0.9) / (modules.length + 8));
  const side = scale * (modules.length + 8);
  const [left, top] = [(width - side) >> 1, (height - side) >> 1];
  return png(width, height, [ground, [255, 255, 255], [31, 42, 55]], (x, y) => {
    if (x < left || y < top || x >= left + side || y >= top + side) return 0;
    return modules[Math.floor((y - top) / scale) - 4]?.[Math.floor((x - left) / scale) - 4] ? 2 : 1;
  });
}
