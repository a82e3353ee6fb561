const SECOND = 1000;

/** Whole seconds until one second before the deadline; negative once it has passed. */
export const secondsLeft = (deadline: Date, now: Date) =>
  Math.floor((deadline.getTime() - SECOND - Math.floor(now.getTime() / SECOND) * SECOND) / SECOND);

/** Such as "26:5:9": hours don't roll over into days. */
export const countdownText = (seconds: number) =>
  [Math.trunc(seconds / 3600), Math.trunc(seconds / 60) % 60, seconds % 60].join(':');
