import { toFlag } from '@/utils';

/** The switches of these rows, as a request carries them. */
export const flagsOf = <Field extends string>(
  rows: readonly { field: Field }[],
  record: Partial<Record<Field, unknown>>,
) => Object.fromEntries(rows.map(({ field }) => [field, toFlag(record[field])])) as Record<Field, 0 | 1>;
