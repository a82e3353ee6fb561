/** The parts of "02:30" or "01:05:09" as numbers; missing ones are 0. */
export const splitClock = (text?: string | null, parts = 3) =>
  Array.from({ length: parts }, (_, at) => Number.parseInt(text?.split(':')[at] ?? '', 10) || 0);

export const joinClock = (parts: readonly number[]) =>
  parts.map((part) => String(part).padStart(2, '0')).join(':');
