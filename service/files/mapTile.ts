import { png, type Color } from './png';

const COLORS: Color[] = [
  [238, 241, 236],
  [255, 255, 255],
  [250, 214, 128],
  [205, 229, 196],
  [186, 218, 236],
];

const noise = (x: number, y: number) => {
  const mixed = Math.imul(x * 374761393 + y * 668265263, 1274126177);
  return ((mixed ^ (mixed >>> 13)) >>> 0) / 4294967296;
};

/** Streets, parks and ponds of a town that never ends: the same ground at every visit, and neighbours fit together. */
export function mapTile(zoom: number, tileX: number, tileY: number): Buffer {
  const block = 64;
  return png(256, 256, COLORS, (px, py) => {
    const [x, y] = [tileX * 256 + px, tileY * 256 + py];
    const main = Math.min(x % (block * 4), y % (block * 6));
    if (main < 7) return 2;
    if (x % block < 4 || y % (block * 1.5) < 4) return 1;
    const place = noise(Math.floor(x / block) + zoom, Math.floor(y / (block * 1.5)));
    return place > 0.94 ? 4 : place > 0.82 ? 3 : 0;
  });
}
