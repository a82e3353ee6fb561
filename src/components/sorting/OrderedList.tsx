import type { ReactElement, ReactNode } from 'react';
import { IMG_NO_PRODUCT } from '@/assets/empty';
import { language, type TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { Prepared, ReadResult } from '@/services/factories';
import type { Id } from '@/state/records';
import type { Picture } from '@/theme';
import { SortScreen } from './SortScreen';
import { useSortedRecords, type Sorting } from './useSortedRecords';

const ALL = { per_page: 1000 };

export type OrderedListProps<Entry> = {
  /** Shown above the rows, with their count. */
  title?: string;
  read: (query: ListQuery) => Promise<ReadResult<Entry[]>>;
  /** Sent with the read and the sort; by default page 1 of 1000 rows. */
  query?: ListQuery;
  /** Omit when the user may not reorder. */
  sort?: (body: Prepared<Sorting>, query: ListQuery) => Promise<{ status: boolean }>;
  onAdd?: () => void;
  addLabel: TextKey;
  empty?: string;
  emptyPicture?: Picture;
  children: (entry: Entry, handle: ReactElement | null) => ReactNode;
};

const cannotSort = async () => ({ status: false });

/** A `SortScreen` that loads all its rows in one request and saves their order. */
export function OrderedList<Entry extends { id: Id }>(props: OrderedListProps<Entry>) {
  const { title, read, query, sort, onAdd, addLabel, children } = props;
  const { record, rows, saveOrder } = useSortedRecords(read, sort ?? cannotSort, [
    query ?? { ...ALL, page: 1 },
    query ?? ALL,
  ]);
  return (
    <SortScreen
      record={record}
      rows={rows}
      count={title && `${title} (${rows.length})`}
      empty={props.empty ?? language.not_found}
      emptyPicture={props.emptyPicture ?? IMG_NO_PRODUCT}
      onAdd={onAdd}
      addLabel={addLabel}
      onSave={sort && saveOrder}
    >
      {children}
    </SortScreen>
  );
}
