import type { ListQuery } from './endpoint';

type Value = string | number | null | undefined;

/** One `search_column` condition of a list query; empty without a value. One per query may omit `index`. */
export function searchCondition(
  index: number | undefined,
  column: string,
  value: Value,
  operator?: string,
): ListQuery {
  if (value === undefined || value === null) return {};
  const suffix = index === undefined ? '' : `[${index}]`;
  return {
    [`search_column${suffix}`]: column,
    [`search_text${suffix}`]: String(value),
    ...(operator && { [`search_operator${suffix}`]: operator }),
  };
}

export type Condition = readonly [column: string, value: Value, operator?: string];

/**
 * All conditions of a list query. Those with a value are numbered from 0; a single one has no number, unless
 * the endpoint `wantsNumber`.
 */
export function conditions(all: readonly Condition[], { wantsNumber = false } = {}): ListQuery {
  const given = all.filter(([, value]) => value !== undefined && value !== null);
  const isNumbered = wantsNumber || given.length > 1;
  return Object.assign(
    {},
    ...given.map(([column, value, operator], index) =>
      searchCondition(isNumbered ? index : undefined, column, value, operator),
    ),
  );
}

export const periodConditions = (
  column: string,
  period?: { startDate: string; endDate: string } | null,
): Condition[] => [
  [column, period?.startDate, '>='],
  [column, period?.endDate, '<='],
];
