import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CLONE_PRODUCT_ACTION, GET_PRODUCTS_FROM_ACTION } from '@/actions/ServiceFacade';
import {
  ButtonSheet,
  CheckBox,
  ListScreen,
  ModalSelectStore,
  PickRow,
  usePagedList,
  useParams,
  usePicks,
  useScreen,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { SPACE, WHITE } from '@/theme';

const MOST = 20;

/** Copies products of another store into the open one, as they are. */
export function CopyProducts() {
  const { reload } = useParams('PRODUCT_NAVIGATOR', 'COPY_PRODUCTS_SCREEN');
  const { sideMargin } = useScreen();
  const [source, setSource] = useState<Id>();
  const { picked, setPicked, has, of } = usePicks(MOST);
  const list = usePagedList((query) => GET_PRODUCTS_FROM_ACTION(source ?? '', query), {
    key: source,
    enabled: source !== undefined,
    query: { sort_column: 'name', sort_type: 'asc', per_page: MOST, search: '' },
  });
  const first = list.items.slice(0, MOST).map(({ id }) => id);

  /** The whole list of a store, with nothing picked in it. */
  function startAgain() {
    setPicked([]);
    list.setSearch('');
  }

  async function copy() {
    const { status } = await CLONE_PRODUCT_ACTION({ store_id: source, product_id: picked.join(',') });
    if (!status) return;
    reload?.();
    startAgain();
    list.reload();
  }

  return (
    <View style={styles.page}>
      <ModalSelectStore
        initialFocus
        onChange={({ store_id }) => {
          setSource(store_id);
          startAgain();
        }}
        container={{ margin: SPACE.l, marginBottom: 0, marginHorizontal: SPACE.l + sideMargin }}
      />
      <ListScreen
        list={list}
        search
        empty={language.no_product_yet}
        emptySearch={language.not_found_product}
        extraData={picked}
        top={
          <CheckBox
            label={`${language.selectAll} (Max ${MOST})`}
            value={first.length > 0 && first.every(has)}
            disabled={first.length === 0}
            onChange={(isTicked) => setPicked(isTicked ? first : [])}
            container={styles.all}
          />
        }
        foot={
          <ButtonSheet
            title={picked.length ? `${language.copy} (${picked.length})` : language.copy}
            disabled={picked.length === 0}
            onPress={copy}
          />
        }
      >
        {({ id, name, category_name }) => <PickRow title={name} subtitle={category_name} pick={of(id)} />}
      </ListScreen>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  all: { paddingBottom: SPACE.m, paddingLeft: SPACE.m },
});
