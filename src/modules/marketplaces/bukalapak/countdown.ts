const SECOND = 1000;

/** The time from a moment to the end of the second before a deadline, in whole seconds; negative once it is over. */
export const secondsLeft = (deadline: Date, now: Date) =>
  Math.floor((deadline.getTime() - SECOND - Math.floor(now.getTime() / SECOND) * SECOND) / SECOND);

/** "26:5:9": hours are not made into days. */
export const countdownText = (seconds: number) =>
  [Math.trunc(seconds / 3600), Math.trunc(seconds / 60) % 60, seconds % 60].join(':');
