import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DELETE_PRODUCT_INGREDIENT_ACTION,
  RELOAD_PRODUCT_ACTION,
  UPDATE_PRODUCT_INGREDIENT_ACTION,
  type ProductMaterialRecord,
} from '@/actions/ServiceFacade';
import { ListScreen, Section, useSingleFlight, useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils/values';
import { useCanEditProducts } from '../useCanEditProducts';
import { IngredientRow } from './IngredientRow';
import { useIngredients } from './useIngredients';

export function Ingredients() {
  const { navigate } = useStack('PRODUCT_NAVIGATOR');
  const { product, list } = useIngredients();
  const mayChange = useCanEditProducts();
  const [opened, setOpened] = useState<Id>();

  function reload() {
    void RELOAD_PRODUCT_ACTION(product.id);
    list.reload();
  }

  const [remove] = useSingleFlight(async (id: Id) => {
    const { status } = await DELETE_PRODUCT_INGREDIENT_ACTION(id);
    if (status) list.refresh();
  });

  async function saveQty({ id }: ProductMaterialRecord, qty: number) {
    const { status } = await UPDATE_PRODUCT_INGREDIENT_ACTION({ qty }, id);
    if (!status) return;
    list.change((groups) =>
      groups.map((group) => ({
        ...group,
        materials: group.materials?.map((one) => (sameId(one.id, id) ? { ...one, qty } : one)),
      })),
    );
    list.refresh();
  }

  const edit = (item: ProductMaterialRecord) =>
    navigate('INGREDIENTS_FORM_SCREEN', {
      ...item,
      productId: product.id,
      reload,
      title: [item.product_name, item.product_variants_name].filter(Boolean).join(' - '),
    });

  return (
    <ListScreen
      list={list}
      extraData={[opened, mayChange]}
      count="item"
      empty={language.product_no_price_tiers}
      onAdd={
        mayChange ? () => navigate('INGREDIENTS_FORM_SCREEN', { productId: product.id, reload }) : undefined
      }
      addLabel="headings.addIngredient"
    >
      {({ name, materials = [] }) => (
        <View style={styles.group}>
          <Section title={name || '-'}>
            {materials.map((item) => (
              <IngredientRow
                key={item.id}
                item={item}
                readOnly={!mayChange}
                onSave={(qty) => saveQty(item, qty)}
                menu={{
                  isOpen: sameId(opened, item.id),
                  onToggle: () => setOpened(sameId(opened, item.id) ? undefined : item.id),
                  actions: [
                    { title: language.edit, icon: 'edit-2', onPress: () => edit(item) },
                    {
                      title: language.delete,
                      icon: 'trash-2',
                      isDeletion: true,
                      onPress: () => void remove(item.id),
                    },
                  ],
                }}
              />
            ))}
            {materials.length === 0 && (
              <Text style={[TextStyles.regular14GreyDark, styles.none]}>
                {language.product_no_ingredients}
              </Text>
            )}
          </Section>
        </View>
      )}
    </ListScreen>
  );
}

const styles = StyleSheet.create({
  group: { marginBottom: SPACE.m },
  none: { paddingBottom: SPACE.m },
});
