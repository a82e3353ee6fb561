import type { ListQuery } from './endpoint';

/** One `search_column` condition of a list query; empty without a value. One per query may omit `index`. */
export function searchCondition(
  index: number | undefined,
  column: string,
  value?: string | number | null,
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
