const MIN_RADIUS = 6;
const MAX_RADIUS = 20;

/** The number of slider stops. */
export const STOPS = MAX_RADIUS - MIN_RADIUS + 1;

const isBetween = (value: unknown, min: number, max: number) =>
  Number.isInteger(value) && Number(value) >= min && Number(value) <= max;

/** The slider stop for a radius; one out of range maps to the last stop. */
export const radiusConditionValue = (pixels?: number) =>
  isBetween(pixels, MIN_RADIUS, MAX_RADIUS) ? pixels! - MIN_RADIUS + 1 : STOPS;

export const radiusConditionResult = (stop?: number) =>
  isBetween(stop, 1, STOPS) ? stop! + MIN_RADIUS - 1 : MAX_RADIUS;
