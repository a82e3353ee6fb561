const ROUND = [1, 2, 2.5, 5, 10];

/** A y-axis in round, whole steps that covers the values. Starts near the lowest value, not at zero. */
export function axisFor(values: number[], sections = 4) {
  if (values.length === 0) return { from: 0, step: 1, count: sections };
  // A flat series has no range, so it is measured from zero.
  const span = new Set(values).size === 1 ? [0, ...values] : values;
  const low = Math.min(...span);
  const high = Math.max(...span);
  const least = Math.max((high - low) / sections, 1);
  const power = 10 ** Math.floor(Math.log10(least));
  const step = ROUND.map((factor) => factor * power).find((one) => one >= least && Number.isInteger(one))!;
  const from = Math.floor(low / step) * step;
  return { from, step, count: Math.max(1, Math.ceil((high - from) / step)) };
}

/** Only every nth x-axis label is drawn, so that they stay legible. */
export const labelStep = (count: number) => Math.max(1, Math.ceil(count / 7));

export type Point = { x: number; y: number };

/** A smooth SVG path through the points, without overshoot. */
export const curve = (points: Point[]) =>
  points
    .map(({ x, y }, index) => {
      const last = points[index - 1];
      if (!last) return `M${x},${y}`;
      const middle = (last.x + x) / 2;
      return `C${middle},${last.y} ${middle},${y} ${x},${y}`;
    })
    .join('');
