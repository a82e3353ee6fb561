/** Parses "5,6", [5, 6] or [{id: 5}] into a list of ids. */
export const idList = (value: unknown): string[] =>
  (Array.isArray(value) ? value : String(value ?? '').split(','))
    .map((part) => String(typeof part === 'object' && part ? part.id : part).trim())
    .filter(Boolean);

/**
 * A NaN or undefined from `of` counts as 0, so one row without the value cannot turn the whole
 * total into NaN.
 */
export const sum = <T>(rows: T[], of: (row: T) => number): number =>
  rows.reduce((total, row) => total + (of(row) || 0), 0);

export const flag = (value: unknown): 0 | 1 =>
  value === true || value === 1 || value === '1' || value === 'true' ? 1 : 0;

/**
 * Keys are compared without conversion, so 5 and "5" form separate groups. Rows keep their input
 * order within a group.
 */
export function groupBy<Key, T>(rows: T[], of: (row: T) => Key): Map<Key, T[]> {
  const groups = new Map<Key, T[]>();
  for (const row of rows) {
    const key = of(row);
    const group = groups.get(key);
    if (group) group.push(row);
    else groups.set(key, [row]);
  }
  return groups;
}
