import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  CheckBox,
  Foot,
  ListScreen,
  Notice,
  PickRow,
  type usePagedList,
  type usePicks,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

/** The service's limit for one request. */
export const MAX_ITEMS = 50;

type Props<Item> = {
  list: ReturnType<typeof usePagedList<Item>>;
  picks: ReturnType<typeof usePicks<Item>>;
  title: string;
  textOf: (item: Item) => { title: string; subtitle: string; image?: string | null };
  /** Rendered above the rows. */
  top?: ReactElement;
  children: ReactNode;
};

/** Multi-select list for a bulk action, limited to `MAX_ITEMS` rows. */
export function ChooseItems<Item>({ list, picks, title, textOf, top, children }: Props<Item>) {
  const { picked, setPicked, has, of } = picks;
  const isFull = picked.length === MAX_ITEMS;
  // While another search or group loads, `items` still holds the previous, hidden rows.
  const canSelectAll = list.phase === 'ready' && !list.isStale && list.items.length > 0;
  const [before, after] = language.maxSelectedProducts;
  return (
    <ListScreen
      list={list}
      search
      searchesOnSubmit
      empty={language.not_found}
      extraData={picked}
      top={
        <View style={styles.top}>
          {top}
          <View style={styles.line}>
            <Text role="heading" style={[TextStyles.bold1, styles.title]}>
              {title} ({picked.length})
            </Text>
            {canSelectAll && (
              <CheckBox
                label={language.selectAll}
                value={isFull || list.items.every(has)}
                onChange={(isTicked) => setPicked(isTicked ? list.items.slice(0, MAX_ITEMS) : [])}
              />
            )}
          </View>
          {isFull && <Notice kind="warning" text={`${before}${MAX_ITEMS}${after}`} />}
        </View>
      }
      foot={<Foot>{children}</Foot>}
    >
      {(item) => {
        const { image = null, ...texts } = textOf(item);
        return <PickRow {...texts} image={image} pick={of(item)} />;
      }}
    </ListScreen>
  );
}

const styles = StyleSheet.create({
  top: { gap: SPACE.m, marginBottom: SPACE.m },
  line: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  title: { flex: 1 },
});
