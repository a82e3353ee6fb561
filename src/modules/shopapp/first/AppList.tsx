import type { ComponentProps } from 'react';
import { Icon, Row, SortScreen, useMay, useRecord } from '@/components/SharedComponents';
import type { TextKey } from '@/languages';
import type { ListQuery } from '@/services/endpoint';
import type { ListResult } from '@/services/makers';
import type { Id } from '@/state/records';
import { IMG_NO_PRODUCT, PRIMARY_COLOR } from '@/theme';

type Props<Entry> = {
  /** By which the user's rights name the list. */
  module: string;
  read: (query: ListQuery) => Promise<ListResult<Entry>>;
  sort: (body: { sorted_ids: { id?: Id }[] }, query: ListQuery) => Promise<{ status: boolean }>;
  empty: string;
  addLabel: TextKey;
  onAdd: (reload: () => void) => void;
  onOpen: (entry: Entry, reload: () => void) => void;
  /** What a row tells. */
  rowOf: (entry: Entry) => Pick<ComponentProps<typeof Row>, 'title' | 'subtitle' | 'left' | 'children'>;
};

const WHOLE = { per_page: 999 };

/** A list of the shop app, in the order in which customers see it. */
export function AppList<Entry extends { id: Id }>({ module, read, sort, rowOf, ...props }: Props<Entry>) {
  const may = useMay(module);
  const record = useRecord<Entry[]>(() => read(WHOLE));
  const reload = () => void record.reload();
  const mayOpen = may('show') || may('update');

  async function save(sorted_ids: { id?: Id }[]) {
    const { status } = await sort({ sorted_ids }, WHOLE);
    if (status) await record.reload();
  }

  return (
    <SortScreen
      record={record}
      rows={record.data ?? NONE}
      empty={props.empty}
      emptyPicture={IMG_NO_PRODUCT}
      onAdd={may('store') ? () => props.onAdd(reload) : undefined}
      addLabel={props.addLabel}
      onSave={may('update') ? save : undefined}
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
            onPress={mayOpen ? () => props.onOpen(entry, reload) : undefined}
          />
        );
      }}
    </SortScreen>
  );
}

const NONE: never[] = [];
