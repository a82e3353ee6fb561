export type Circle = { x: number; y: number; r: number };

const GAP = 8;

/** The two positions where a circle of radius `r` touches both `a` and `b`. */
function beside(a: Circle, b: Circle, r: number): Circle[] {
  const [toA, toB, apart] = [a.r + r + GAP, b.r + r + GAP, Math.hypot(b.x - a.x, b.y - a.y)];
  const along = (toA ** 2 - toB ** 2 + apart ** 2) / (2 * apart);
  const high = Math.sqrt(Math.max(toA ** 2 - along ** 2, 0));
  const [dx, dy] = [(b.x - a.x) / apart, (b.y - a.y) / apart];
  return [1, -1].map((side) => ({
    x: a.x + along * dx - side * high * dy,
    y: a.y + along * dy + side * high * dx,
    r,
  }));
}

const isFree = (circle: Circle, placed: Circle[]) =>
  placed.every(({ x, y, r }) => Math.hypot(x - circle.x, y - circle.y) > r + circle.r + GAP - 0.01);

/** Packs circles with areas proportional to `weights` around the centre of a rectangle. */
export function packCircles(weights: number[], width: number, height: number): Circle[] {
  const unit = Math.min(width, height) / 2 / Math.sqrt(Math.max(...weights, 1));
  const placed: Circle[] = [];
  for (const weight of weights) {
    const r = Math.sqrt(weight) * unit;
    const [first] = placed;
    const places =
      placed.length === 1
        ? [{ x: first!.r + r + GAP, y: 0, r }]
        : placed.flatMap((a, index) => placed.slice(index + 1).flatMap((b) => beside(a, b, r)));
    // Elliptical distance, because the chart is wider than it is high.
    const far = ({ x, y }: Circle) => (x / width) ** 2 + (y / height) ** 2;
    const free = places.filter((place) => isFree(place, placed)).sort((a, b) => far(a) - far(b));
    placed.push(free[0] ?? { x: 0, y: 0, r });
  }
  const edge = (of: 'x' | 'y', side: 1 | -1) =>
    side * Math.max(...placed.map((circle) => side * circle[of] + circle.r));
  const [left, right, top, bottom] = [edge('x', -1), edge('x', 1), edge('y', -1), edge('y', 1)];
  const scale = Math.min(width / (right - left), height / (bottom - top));
  return placed.map(({ x, y, r }) => ({
    x: width / 2 + (x - (left + right) / 2) * scale,
    y: height / 2 + (y - (top + bottom) / 2) * scale,
    r: r * scale,
  }));
}
