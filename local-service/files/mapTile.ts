import { png, type Color } from './png';

const COLORS: Color[] = [
  [238, 241, 236],
  [255, 255, 255],
  [250, 214, 128],
  [205, 229, 196],
  [186, 218, 236],
];

/** Deterministic noise between 0 and 1 for a coordinate. */
function noise(x: number, y: number) {
  const first = Math.imul(x, 374761393) ^ Math.imul(y, 668265263);
  const second = Math.imul(first ^ (first >>> 13), 1274126177);
  const third = Math.imul(second ^ (second >>> 16), 2246822519);
  return ((third ^ (third >>> 15)) >>> 0) / 4294967296;
}

const NEAREST = 17;

/**
 * Map layers. Roads have a `gap` and a `width` in pixels at the highest zoom; parks and ponds fill a `share`
 * of their blocks. `from` is the lowest zoom at which a layer is drawn.
 */
const LAYERS = [
  { gap: 16384, width: 60, color: 2, from: 0 },
  { gap: 2048, width: 26, color: 2, from: 12 },
  { gap: 512, share: 0.08, width: 0, color: 0, from: 0 },
  { gap: 256, width: 10, color: 1, from: 14 },
  { gap: 256, share: 0.08, width: 0, color: 0, from: 14 },
];

/** A tile of a procedurally generated town, consistent across requests and zoom levels. */
export function mapTile(zoom: number, tileX: number, tileY: number): Buffer {
  const scale = 2 ** (NEAREST - zoom);
  const layers = LAYERS.filter(({ from }) => zoom >= from);
  return png(256, 256, COLORS, (px, py) => {
    const [x, y] = [(tileX * 256 + px) * scale, (tileY * 256 + py) * scale];
    for (const { gap, width, color, share } of layers) {
      if (share) {
        const found = noise(Math.floor(x / gap), Math.floor(y / (gap * 1.5)));
        if (found < share) return found < share / 4 ? 4 : 3;
      } else {
        const across = Math.max(width, 2 * scale);
        if (x % gap < across || y % (gap * 1.5) < across) return color;
      }
    }
    return 0;
  });
}
