/*
 * Searches the store's products by name and returns the tapped one through Redux instead of a
 * route parameter. Ending the input dispatches the search, the results arrive in the store and are
 * rendered from there. Picking a row stores the product and goes back, and leaving the screen
 * empties the results.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import {
  BUKALAPAK_SEARCH_ZEMTAK_PRODUCT,
  dispatch,
  setBukalapakSearchZemtakProduct,
  setBukalapakZemtakProduct,
  type StoreProductCandidate,
} from '@/actions/ServiceFacade';
import {
  InputSearch,
  EmptyOrError,
  Row,
  useParams,
  useScreen,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { useAppSelector } from '@/state/hooks';
import { IMG_EMPTY_SHOPEE_SEARCH, SPACE, TextStyles, WHITE } from '@/theme';

/** Searches the store's products and puts the chosen one into the Redux store. */
export function BukalapakSearchProduct() {
  const { store_seller_id } = useParams('MARKETPLACE_SALES_NAVIGATOR', 'BUKALAPAK_SEARCH_PRODUCT_SCREEN');
  const { goBack } = useStack('MARKETPLACE_SALES_NAVIGATOR');
  const { sideMargin } = useScreen();
  const found = useAppSelector((state) => state.bukalapakOrder.bukalapakSearchZemtakProduct);
  // Drives the input only; a search uses the name passed by onEndEditing, so typing alone sends
  // nothing.
  const [text, setText] = useState('');

  // The effect does nothing on mount and returns the cleanup, which runs on unmount. Without it,
  // the next visit would open with the previous search's results, since they live in the store.
  useEffect(() => () => void dispatch(setBukalapakSearchZemtakProduct([])), []);

  // The trim is just a test: a name of spaces sends no request and keeps the current results,
  // while ' tea ' is sent with its spaces.
  const search = (name: string) =>
    name.trim() &&
    void dispatch(
      BUKALAPAK_SEARCH_ZEMTAK_PRODUCT({ search_column: 'name', search_text: name, store_seller_id }, false),
    );

  // The product is stored before going back, so the screen below finds it there when it shows
  // again.
  function pick(product: StoreProductCandidate) {
    dispatch(setBukalapakZemtakProduct(product));
    goBack();
  }

  return (
    <View style={styles.page}>
      <InputSearch
        value={text}
        onChangeText={setText}
        onEndEditing={(_submitted, name) => search(name)}
        wrapperStyle={[styles.search, { marginHorizontal: SPACE.l + sideMargin }]}
      />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.rows, { marginHorizontal: sideMargin }]}
      >
        {(found as StoreProductCandidate[]).map((product) => (
          <Row
            key={`${product.type} ${product.id}`}
            title={product.name}
            image={product.photo_md}
            right={<Text style={TextStyles.regular14GreyDark}>{product.qty}</Text>}
            onPress={() => pick(product)}
          />
        ))}
        {found.length === 0 && (
          <EmptyOrError text={language.no_found_product} picture={IMG_EMPTY_SHOPEE_SEARCH} />
        )}
      </ScrollView>
    </View>
  );
}

/**
 * flexGrow lets the scroll content fill the page, which gives the empty message the full height
 * when nothing is found.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  search: { marginVertical: SPACE.m },
  rows: { flexGrow: 1, paddingHorizontal: SPACE.l },
});
