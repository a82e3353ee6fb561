import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GET_PPOB_LIST_PRODUCT_ACTION, type PPOBProductRecord } from '@/actions/ServiceFacade';
import {
  CheckBox,
  ListScreen,
  PillBar,
  SideButton,
  useFilter,
  useOnChange,
  usePagedList,
  usePicks,
  useScreen,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { IMG_PPOB_EMPTY_PRODUCT, SPACE, TextStyles, WHITE } from '@/theme';
import { filterQuery, ModalFilterProduct, ProductItem } from './widgets';

const categories = () => {
  const { allProd, phoneCredit, bill, leisure, entertainment } = language.modMarketplace;
  return [
    { id: 1, name: allProd, type: '' },
    { id: 2, name: phoneCredit, type: 'pulsa' },
    { id: 3, name: bill, type: 'ppob' },
    { id: 4, name: leisure, type: 'game' },
    { id: 5, name: entertainment, type: 'emoney' },
  ];
};

const inOrder = { per_page: 15, sort_column: 'id', sort_type: 'desc' };

export function ProductList() {
  const [category, setCategory] = useState({ id: 1, type: '' });
  const filter = useFilter();
  const query = { type: category.type, ...inOrder, ...filterQuery(filter.value?.status) };
  const list = usePagedList(GET_PPOB_LIST_PRODUCT_ACTION, { query });
  const { picked, setPicked, ...picks } = usePicks<PPOBProductRecord>(Infinity, ({ id }) => id);
  const { sideMargin } = useScreen();

  // Products that are no longer listed must not be changed along with the rest.
  useOnChange(JSON.stringify([query, list.search]), () => setPicked([]));

  const chosen = { items: picked.map(({ id }) => id).join(','), onSaved: () => setPicked([]) };
  function refresh() {
    setPicked([]);
    list.refresh();
  }

  return (
    <View style={styles.page}>
      <PillBar
        options={categories()}
        chosen={category.id}
        onChoose={setCategory}
        style={[styles.pills, { marginHorizontal: sideMargin }]}
      />
      {list.phase === 'ready' && list.items.length > 0 && (
        <View style={[styles.bar, { marginHorizontal: SPACE.l + sideMargin }]}>
          <CheckBox
            label={language.modGlobal.selectAll}
            value={picked.length === list.items.length}
            onChange={(isTicked) => setPicked(isTicked ? list.items : [])}
            container={styles.all}
          />
          {picked.some(({ upselling }) => upselling !== '') && (
            <SideButton
              title="Atur Markup"
              textStyle={TextStyles.semiBoldBlue}
              onPress={() =>
                NavigationService.navigate('PPOB_NAVIGATOR', {
                  screen: 'PPOB_SET_MARKUP',
                  params: { ...chosen, title: picked.length === 1 ? picked[0]?.name : undefined },
                })
              }
            />
          )}
          {picked.length > 0 && (
            <SideButton
              title="Atur Status"
              textStyle={TextStyles.semiBoldBlue}
              onPress={() =>
                NavigationService.navigate('PPOB_NAVIGATOR', { screen: 'PPOB_SET_STATUS', params: chosen })
              }
            />
          )}
        </View>
      )}
      <ListScreen
        list={{ ...list, refresh }}
        search
        hasBottomBar
        filter={filter}
        extraData={picked}
        empty={language.no_found_product}
        emptyPicture={IMG_PPOB_EMPTY_PRODUCT}
      >
        {(product) => {
          const { isPicked, toggle } = picks.of(product);
          return <ProductItem dataSingle={product} checked={isPicked} onClickProdukSingle={toggle} />;
        }}
      </ListScreen>
      <ModalFilterProduct {...filter.sheet} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  pills: { paddingTop: SPACE.s },
  bar: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  all: { flex: 1 },
});
