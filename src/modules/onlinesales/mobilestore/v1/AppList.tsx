import type { ComponentProps } from 'react';
import { Icon, OrderedList, Row, useMay, type OrderedListProps } from '@/components/SharedComponents';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/factories';
import type { Id } from '@/state/records';
import { PRIMARY_COLOR } from '@/theme';

type Props<Entry> = Required<Pick<OrderedListProps<Entry>, 'sort' | 'empty' | 'addLabel' | 'onAdd'>> & {
  /** The list's key in the rights tree. */
  module: string;
  read: (query: ListQuery) => Promise<ListResult<Entry>>;
  onOpen: (entry: Entry) => void;
  rowOf: (entry: Entry) => Pick<ComponentProps<typeof Row>, 'title' | 'subtitle' | 'left' | 'children'>;
};

const WHOLE = { per_page: 999 };

/** An `OrderedList` that offers only what the user's rights allow. */
export function AppList<Entry extends { id: Id }>({
  module,
  sort,
  onAdd,
  onOpen,
  rowOf,
  ...list
}: Props<Entry>) {
  const may = useMay(module);
  const mayOpen = may('show') || may('update');
  return (
    <OrderedList<Entry>
      {...list}
      query={WHOLE}
      sort={may('update') ? sort : undefined}
      onAdd={may('store') ? onAdd : undefined}
    >
      {(entry, handle) => {
        const { left, ...row } = rowOf(entry);
        return (
          <Row
            {...row}
            isSortable={may('update')}
            left={
              <>
                {handle}
                {left}
              </>
            }
            right={mayOpen && <Icon name="edit-2" size={18} color={PRIMARY_COLOR} />}
            onPress={mayOpen ? () => onOpen(entry) : undefined}
          />
        );
      }}
    </OrderedList>
  );
}
