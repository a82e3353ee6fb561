import type { ComponentType } from 'react';
import { EditIcon, Icon, ListScreen, Row, Spinner, usePagedList } from '@/components/SharedComponents';
import type { TextKey } from '@/languages';
import type { Id } from '@/state/records';
import { PRIMARY_COLOR, type Picture } from '@/theme';
import { useDetail } from './useDetail';
import type { OpeningProps } from './useRecordDialog';

type Content = { id: Id; name: string };

type Props<Item, Detail> = {
  read: Parameters<typeof usePagedList<Item>>[0];
  readDetail: Parameters<typeof useDetail<Detail>>[0];
  /** The form that opens over the list. */
  Form: ComponentType<OpeningProps<Detail>>;
  icon: string;
  /** A row's subtitle. */
  countOf: (item: Item) => string;
  empty: string;
  emptyPicture: Picture;
  addLabel?: TextKey;
};

export function ContentList<Item extends Content, Detail>({ Form, ...props }: Props<Item, Detail>) {
  const list = usePagedList(props.read);
  const form = useDetail(props.readDetail);
  return (
    <>
      <ListScreen
        list={list}
        empty={props.empty}
        emptyPicture={props.emptyPicture}
        onAdd={form.add}
        addLabel={props.addLabel}
        extraData={form.reading}
      >
        {(item) => (
          <Row
            left={<Icon name={props.icon} color={PRIMARY_COLOR} container={{ width: 32 }} />}
            title={item.name || '-'}
            subtitle={props.countOf(item)}
            aside={
              form.reading === item.id ? (
                <Spinner size={20} />
              ) : (
                <EditIcon onPress={() => form.show(item.id)} />
              )
            }
          />
        )}
      </ListScreen>
      <Form key={form.key} {...form.dialog} />
    </>
  );
}
