import type { ComponentProps, ComponentType } from 'react';
import { DocumentRow } from '@/components/SharedComponents';
import { language } from '@/languages';
import { FilteredList } from './shared/FilteredList';

type Retur = { return_no: string; return_date?: string; ftotal_amount?: string };

type Props<Item> = Pick<ComponentProps<typeof FilteredList<Item>>, 'read' | 'Filter' | 'onAdd'> & {
  /** The customer or supplier. */
  partner: (retur: Item) => { label: string; value?: string | null };
  Badge: ComponentType<{ document: Item }>;
  onOpen: (retur: Item) => void;
};

/** Shared by sales returns and purchase returns. */
export const ReturnList = <Item extends Retur>({ partner, Badge, onOpen, ...list }: Props<Item>) => (
  <FilteredList
    {...list}
    query={{ currentPage: 1, page: 1, per_page: 10 }}
    sort={{ sort_column: 'return_no', sort_type: 'desc' }}
    empty={language.emptyLists.returns}
    addLabel="addReturn"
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
  </FilteredList>
);
