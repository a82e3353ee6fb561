import type { ReactElement, ReactNode } from 'react';
import { Text } from 'react-native';
import { ListScreen, Row, Spinner, type PagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { TextStyles, type Picture } from '@/theme';
import { img_empty_other } from '../kit/looks';

type Props<Item> = {
  list: PagedList<Item>;
  imageOf?: (item: Item) => string | null | undefined;
  countOf: (item: Item) => string;
  empty: string;
  /** Where the first one is added, if not in the shop app. */
  hint?: string;
  emptyPicture: Picture;
  onPress: (item: Item) => void;
  /** The id of the row whose detail is loading. */
  reading?: Id;
  /** The action shown at the end of each row. */
  action?: string;
  top?: ReactElement;
  /** The preview dialog. */
  children: ReactNode;
};

export const SectionPicker = <Item extends { id: Id; name: string }>(props: Props<Item>) => (
  <>
    <ListScreen
      search
      searchesOnSubmit
      list={props.list}
      empty={`${props.empty}\n${props.hint ?? language.shopAppBuilder.addFirst}`}
      emptySearch={language.not_found}
      emptyPicture={props.emptyPicture}
      extraData={props.reading}
      top={props.top}
    >
      {(item) => (
        <Row
          title={item.name || '-'}
          subtitle={props.countOf(item)}
          image={props.imageOf?.(item) || img_empty_other}
          right={
            props.reading === item.id ? (
              <Spinner size={20} />
            ) : (
              props.action && <Text style={TextStyles.semiBoldBlueDark}>{props.action}</Text>
            )
          }
          onPress={() => props.onPress(item)}
        />
      )}
    </ListScreen>
    {props.children}
  </>
);
