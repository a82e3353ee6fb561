const LEAST = 6;
const MOST = 20;

/** The stops of the slider, from 1 on. */
export const STOPS = MOST - LEAST + 1;

const isBetween = (value: unknown, least: number, most: number) =>
  Number.isInteger(value) && Number(value) >= least && Number(value) <= most;

/** Where the slider stands for a radius; one that it does not know counts as the roundest. */
export const radiusConditionValue = (pixels?: number) =>
  isBetween(pixels, LEAST, MOST) ? pixels! - LEAST + 1 : STOPS;

export const radiusConditionResult = (stop?: number) =>
  isBetween(stop, 1, STOPS) ? stop! + LEAST - 1 : MOST;
