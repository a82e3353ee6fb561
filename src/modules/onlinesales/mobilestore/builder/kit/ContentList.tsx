import type { ReactNode } from 'react';
import { Icon, ListScreen, Row, Spinner, type PagedList } from '@/components/SharedComponents';
import type { TextKey } from '@/languages';
import type { Id } from '@/state/records';
import { PRIMARY_COLOR, type Picture } from '@/theme';

type Content = { id: Id; name: string };

type Props<Item> = {
  list: PagedList<Item>;
  icon: string;
  /** A row's subtitle. */
  countOf: (item: Item) => string;
  empty: string;
  emptyPicture: Picture;
  addLabel?: TextKey;
  form: { add: () => void; show: (id: Id) => void; reading?: Id };
  /** The form that opens over the list. */
  children: ReactNode;
};

export const ContentList = <Item extends Content>({ list, form, children, ...props }: Props<Item>) => (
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
              <Icon name="edit-2" color={PRIMARY_COLOR} label="edit" onPress={() => form.show(item.id)} />
            )
          }
        />
      )}
    </ListScreen>
    {children}
  </>
);
