import { useFilter, usePagedList, type FilterValue } from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';

/** What is special about one list of the inventory. */
export type StockListing<Row, More extends object = object> = {
  read: (query: ListQuery) => Promise<ListResult<Row>>;
  /** Sorted by it, the last one first, until the user sorts. */
  column: string;
  /** The columns that the user can sort by, with their names. */
  sort: readonly (readonly [string, TextKey])[];
  /** Stands around the text that was searched for in vain. */
  notFound: `${'incoming' | 'outgoing' | 'production' | 'opname' | 'outstanding' | 'movement'}NotFoundSearch`;
  /** What else is asked for, by the applied filter. */
  queryOf?: (filter: (FilterValue & More) | null) => ListQuery;
};

/** A list of the inventory with its search and its filter, ready to go into their frames. */
export function useStockList<Row, More extends object = object>(of: StockListing<Row, More>) {
  const filter = useFilter<More>({ sort_column: of.column, sort_type: 'desc' });
  const list = usePagedList(of.read, {
    query: { ...filter.sort, ...of.queryOf?.(filter.value), search: '' },
    key: filter.value,
  });
  const [before, after] = language.modInventory[of.notFound];
  return {
    list,
    filter,
    /** For the list's screen … */
    frame: {
      list,
      filter,
      empty: language.modGlobal.dataNotExist,
      emptySearch: `${language.modGlobal.dataNotExist}\n${before} "${list.search}" ${after}`,
    },
    /** … and for its filter sheet. */
    sheet: { ...filter.sheet, sort: of.sort.map(([value, name]) => ({ value, name: textOf(name) })) },
  };
}
