import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PickedProduct } from '@/actions/ServiceFacade';
import { DragHandle, Icon, InputList, Notice, Row, SortableList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { RED, SPACE } from '@/theme';
import { sameId } from '@/utils';
import { img_empty_product } from './looks';
import { ModalSearch } from './ModalSearch';

export const MIN_PRODUCTS = 3;

type Props = {
  title: string;
  products: PickedProduct[];
  onChange: (products: PickedProduct[]) => void;
  /** The variants of a product count as one. */
  isByProduct?: boolean;
  /** Allows reordering by drag. */
  isSortable?: boolean;
};

export function ProductsField({ title, products, onChange, isByProduct, isSortable }: Props) {
  const [isPicking, setPicking] = useState(false);
  const isSame = (one: PickedProduct, other: PickedProduct) =>
    isByProduct ? sameId(one.product_id, other.product_id) : one.id === other.id;
  const without = (product: PickedProduct) => products.filter((one) => !isSame(one, product));
  const toggle = (product: PickedProduct) => {
    const left = without(product);
    onChange(left.length < products.length ? left : [...products, product]);
  };
  return (
    <View style={styles.field}>
      <InputList
        title={title}
        placeholder={language.addProduct}
        value={null}
        onPress={() => setPicking(true)}
      />
      {products.length < MIN_PRODUCTS && <Notice text={language.modMobileStore.chooseMin} />}
      <SortableList
        nested
        manuallyActivate={!isSortable}
        data={products}
        onChangeOrder={(places) => onChange(places.flatMap((place) => products[place] ?? []))}
        renderItem={({ item }) => (
          <Row
            left={isSortable && <DragHandle />}
            isSortable={isSortable}
            title={item.title}
            subtitle={item.subtitle}
            image={item.image || img_empty_product}
            aside={<Icon name="x" color={RED} label="delete" onPress={() => onChange(without(item))} />}
          />
        )}
      />
      <ModalSearch
        isVisible={isPicking}
        onClose={() => setPicking(false)}
        isPicked={(product) => products.some((one) => isSame(one, product))}
        onToggle={toggle}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: SPACE.m } });
