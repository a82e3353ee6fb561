import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { GET_PRODUCT_SEARCH_ACTION, type RelatedProduct } from '@/actions/ServiceFacade';
import {
  DragHandle,
  Icon,
  MultiPick,
  pickLabel,
  Row,
  SideButton,
  SortableList,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { RED, SPACE, TextStyles } from '@/theme';
import { productsBy } from './lookBook';

type Props = {
  products: RelatedProduct[];
  mayChange: boolean;
  onSort: (places: number[]) => void;
  onChange: (products: RelatedProduct[]) => void;
};

export function LookBookProducts({ products, mayChange, onSort, onChange }: Props) {
  const { modGlobal, modProduct } = language;
  const [isPicking, setPicking] = useState(false);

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
        onChangeOrder={onSort}
        ListEmptyComponent={<Text style={TextStyles.regularGreyDark}>{modGlobal.dataNotExist}</Text>}
        renderItem={({ item }) => (
          <Row
            left={mayChange && <DragHandle />}
            title={pickLabel(item)}
            subtitle={item.product_group_name || '-'}
            image={item.photo_md ?? null}
            aside={
              mayChange && (
                <Icon
                  name="x"
                  color={RED}
                  label="delete"
                  onPress={() => onChange(products.filter((product) => product !== item))}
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
        onSelect={onChange}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, marginBottom: SPACE.m },
  title: { flex: 1 },
});
