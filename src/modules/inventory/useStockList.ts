import { useFilter, usePagedList, type FilterValue } from '@/components/SharedComponents';
import { language, textOf, type TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import type { StockDocumentKind } from './kinds';

export type StockListing<Row, More extends object = object> = {
  read: (query: ListQuery) => Promise<ListResult<Row>>;
  /** The default sort column, descending. */
  column: string;
  /** Sortable columns and their labels. */
  sort: readonly (readonly [string, TextKey])[];
  /** Selects the texts of an empty list. */
  kind: StockDocumentKind | 'outstanding' | 'movement';
  /** Extra query params for the applied filter. */
  queryOf?: (filter: (FilterValue & More) | null) => ListQuery;
};

export function useStockList<Row, More extends object = object>(of: StockListing<Row, More>) {
  const filter = useFilter<More>({ sort_column: of.column, sort_type: 'desc' });
  const list = usePagedList(of.read, {
    query: { ...filter.sort, ...of.queryOf?.(filter.value), search: '' },
    key: filter.value,
  });
  return {
    list,
    filter,
    /** Props for the list screen. */
    frame: {
      list,
      filter,
      empty: language.emptyLists[of.kind],
      emptySearch: language.modInventory[`${of.kind}NotFoundSearch`],
    },
    /** Props for the filter sheet. */
    sheet: { ...filter.sheet, sort: of.sort.map(([value, name]) => ({ value, name: textOf(name) })) },
  };
}
