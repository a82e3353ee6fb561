import type { ComponentType } from 'react';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import { DocumentList, DocumentRow, useFilter, usePagedList } from '@/components/SharedComponents';
import { language } from '@/languages';

type Retur = { return_no: string; return_date?: string; ftotal_amount?: string };

type Props<Item> = {
  action: (query: ListQuery) => Promise<ListResult<Item>>;
  /** The customer or supplier. */
  partner: (retur: Item) => { label: string; value?: string | null };
  Badge: ComponentType<{ document: Item }>;
  Filter: ComponentType<ReturnType<typeof useFilter>['sheet']>;
  onAdd: () => void;
  onOpen: (retur: Item) => void;
};

/** Shared by sales returns and purchase returns. */
export function ReturnList<Item extends Retur>(props: Props<Item>) {
  const { action, partner, Badge, Filter, onAdd, onOpen } = props;
  const filter = useFilter({ sort_column: 'return_no', sort_type: 'desc' });
  const list = usePagedList(action, {
    query: { currentPage: 1, page: 1, ...filter.sort, per_page: 10, search: '' },
    key: filter.value,
  });
  return (
    <>
      <DocumentList
        list={list}
        filter={filter}
        empty={language.emptyLists.returns}
        addLabel="addReturn"
        onAdd={onAdd}
      >
        {(retur) => (
          <DocumentRow
            number={retur.return_no}
            date={retur.return_date}
            status={<Badge document={retur} />}
            facts={[partner(retur), { label: language.totalReturn, value: retur.ftotal_amount }]}
            onPress={() => onOpen(retur)}
          />
        )}
      </DocumentList>
      <Filter {...filter.sheet} />
    </>
  );
}
