import type { ComponentProps, ComponentType } from 'react';
import { DocumentList, useFilter, usePagedList, type SortType } from '@/components/SharedComponents';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';

type Props<Item> = Omit<ComponentProps<typeof DocumentList<Item>>, 'list' | 'filter'> & {
  read: (query: ListQuery) => Promise<ListResult<Item>>;
  /** Query params besides the search, the sort order and the status. */
  query?: ListQuery;
  searchBy?: (text: string) => ListQuery;
  /** The sort order until another is chosen. */
  sort?: SortType;
  Filter: ComponentType<ReturnType<typeof useFilter>['sheet']>;
};

/** A list of documents with its filter sheet. */
export function FilteredList<Item>({ read, query, searchBy, sort, Filter, ...list }: Props<Item>) {
  const filter = useFilter(sort);
  const status = filter.value?.status;
  const documents = usePagedList(read, {
    query: {
      ...filter.sort,
      ...query,
      search: '',
      ...(status && { search_column: 'status', search_text: status }),
    },
    searchBy,
    key: filter.value,
  });
  return (
    <>
      <DocumentList {...list} list={documents} filter={filter} />
      <Filter {...filter.sheet} />
    </>
  );
}
