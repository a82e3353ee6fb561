const LEAST = 6;
const MOST = 20;

/** The number of slider stops. */
export const STOPS = MOST - LEAST + 1;

const isBetween = (value: unknown, least: number, most: number) =>
  Number.isInteger(value) && Number(value) >= least && Number(value) <= most;

/** The slider stop for a radius; one out of range maps to the last stop. */
export const radiusConditionValue = (pixels?: number) =>
  isBetween(pixels, LEAST, MOST) ? pixels! - LEAST + 1 : STOPS;

export const radiusConditionResult = (stop?: number) =>
  isBetween(stop, 1, STOPS) ? stop! + LEAST - 1 : MOST;
