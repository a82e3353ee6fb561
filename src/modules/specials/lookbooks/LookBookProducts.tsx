import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  GET_PRODUCT_SEARCH_ACTION,
  SORT_LOOKBOOKS_ACTION,
  UPDATE_LOOKBOOK_ACTION,
  type RelatedProduct,
} from '@/actions/ServiceFacade';
import {
  DragHandle,
  Icon,
  MultiPick,
  Row,
  SideButton,
  SortableList,
  useLateSave,
  useOnce,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { RED, SPACE, TextStyles } from '@/theme';
import { idOf, idsOf, productsBy, type PartProps } from './lookBook';

/** The products of a look book: put in order by dragging, taken away, and added to. */
export function LookBookProducts({ book, mayChange, onChange, reload }: PartProps) {
  const { modGlobal, modProduct } = language;
  const [isPicking, setPicking] = useState(false);
  // What the user has just done to them shows until the service has answered.
  const [shown, setShown] = useState<RelatedProduct[]>();
  const products = shown ?? book.relateds ?? [];
  const settle = (sent: RelatedProduct[]) => setShown((now) => (now === sent ? undefined : now));
  const order = useLateSave(1500);

  function sort(places: number[]) {
    const next = places.flatMap((place) => products[place] ?? []);
    setShown(next);
    order.put(async () => {
      const sorted_ids = next.map((product) => ({ id: idOf(product) }));
      const { status, data } = await SORT_LOOKBOOKS_ACTION({ id: book.id, sorted_ids });
      if (status) onChange(data);
      settle(next);
    });
  }

  const [save] = useOnce(async (next: RelatedProduct[]) => {
    // The new list holds the new order too.
    order.drop();
    setShown(next);
    const { look_book_group_id, name } = book;
    const { status, data } = await UPDATE_LOOKBOOK_ACTION(
      { look_book_group_id, name, relateds: idsOf(next) },
      book.id,
    );
    settle(next);
    if (!status) return;
    onChange(data);
    reload?.();
  });

  return (
    <View>
      <View style={styles.head}>
        <Text role="heading" style={[TextStyles.bold1, styles.title]}>
          {modProduct.listRelatedProduct}
        </Text>
        {mayChange && (
          <SideButton
            title={language.add}
            iconBefore={{ name: 'plus', size: 16 }}
            textStyle={TextStyles.semiBold}
            onPress={() => setPicking(true)}
          />
        )}
      </View>
      <SortableList
        nested
        data={products}
        manuallyActivate={!mayChange}
        onChangeOrder={sort}
        ListEmptyComponent={<Text style={TextStyles.regularGreyDark}>{modGlobal.dataNotExist}</Text>}
        renderItem={({ item }) => (
          <Row
            left={mayChange && <DragHandle />}
            title={item.name}
            subtitle={item.product_group_name || '-'}
            image={item.photo_md ?? null}
            aside={
              mayChange && (
                <Icon
                  name="x"
                  color={RED}
                  label="delete"
                  onPress={() => void save(products.filter((product) => product !== item))}
                />
              )
            }
          />
        )}
      />
      <MultiPick<RelatedProduct>
        waitsForDone
        isVisible={isPicking}
        onClose={() => setPicking(false)}
        title={modGlobal.chooseProduct}
        action={GET_PRODUCT_SEARCH_ACTION}
        query={productsBy}
        selected={products}
        onSelect={(picked) => void save(picked)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, marginBottom: SPACE.m },
  title: { flex: 1 },
});
