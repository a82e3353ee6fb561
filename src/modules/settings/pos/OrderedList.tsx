import type { ReactElement, ReactNode } from 'react';
import { SortScreen, useRecord } from '@/components/SharedComponents';
import { language, type TextKey } from '@/languages';
import type { Id } from '@/state/records';
import { IMG_NO_PRODUCT } from '@/theme';

type Props<Row> = {
  /** Reads all rows in one page. */
  read: () => Promise<{ status: boolean; data: Row[] }>;
  onSort: (body: { sorted_ids: { id?: Id }[] }) => Promise<{ status: boolean }>;
  onAdd: (reload: () => void) => void;
  addLabel: TextKey;
  /** Draws a row; `reload` is for the screen that it opens. */
  children: (row: Row, handle: ReactElement | null, reload: () => void) => ReactNode;
};

const NONE: never[] = [];

/** What the till offers in an order that the store sets by dragging. */
export function OrderedList<Row extends { id: Id }>({ read, onSort, onAdd, addLabel, children }: Props<Row>) {
  const record = useRecord<Row[]>(read);
  const reload = () => void record.reload();
  return (
    <SortScreen<Row>
      record={record}
      rows={record.data ?? NONE}
      empty={language.not_found}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={() => onAdd(reload)}
      addLabel={addLabel}
      onSave={async (sorted_ids) => {
        const { status } = await onSort({ sorted_ids });
        if (status) await record.reload();
      }}
    >
      {(row, handle) => children(row, handle, reload)}
    </SortScreen>
  );
}
