/** A column to sort by and its label; the letter of a status and its name. */
export type SortOption = { value: string; name: string };

/** The order of a list, in the words of the service. */
export type SortType = { sort_column: string; sort_type: 'asc' | 'desc' };

/** The first press on a column sorts by it ascending, each further one turns the order round. */
export const pressColumn = (current: SortType | undefined, sort_column: string): SortType => ({
  sort_column,
  sort_type: current?.sort_column === sort_column && current.sort_type === 'asc' ? 'desc' : 'asc',
});

export const NEWEST_FIRST: SortType = { sort_column: 'id', sort_type: 'desc' };
