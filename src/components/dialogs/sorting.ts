/** A sort column or a status code, with its label. */
export type SortOption = { value: string; name: string };

/** The service's sort params. */
export type SortType = { sort_column: string; sort_type: 'asc' | 'desc' };

/** The first press on a column sorts ascending; each further press reverses the order. */
export const toggleSort = (current: SortType | undefined, sort_column: string): SortType => ({
  sort_column,
  sort_type: current?.sort_column === sort_column && current.sort_type === 'asc' ? 'desc' : 'asc',
});

export const NEWEST_FIRST: SortType = { sort_column: 'id', sort_type: 'desc' };
