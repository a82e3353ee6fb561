/*
 * Edits one menu item in two modes, told apart by params.modeAdd. In add mode saving and deleting
 * only call back to the opening screen; otherwise they go to the service. Price and add-ons are
 * chosen on further screens, whose results come back through returnData into local state, and save
 * lays that state over the entry from the parameters.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useSelector } from 'react-redux';
import {
  DELETE_GRAB_FOOD_MENU_ACTION,
  UPDATE_GRAB_FOOD_MENU_ACTION,
  type GrabFoodAddOnGroupRecord,
  type GrabFoodAddOnItemRecord,
  type GrabFoodPriceValues,
} from '@/actions/ServiceFacade';
import {
  Chips,
  DeleteRecord,
  FormScreen,
  Icon,
  Input,
  Row,
  Section,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { RootState } from '@/state';
import { PRIMARY_COLOR, TextStyles } from '@/theme';
import { copyObject, toMoney } from '@/utils';
import { addOnChoices, addOnsOf, entryOf, isKnown, offeredAddOns } from '../menuItems';
import { useMayChange } from '../useMayChange';
import { ProductCard } from './ProductCard';

/** Price, description and add-ons of an item. One that is not saved yet goes back to whoever collects it. */
export function GrabFoodEditItem() {
  const params = useParams('FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_EDIT_ITEM_SCREEN');
  const { grabFoodStore, menu, category } = params;
  const { navigate } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const currency = useSelector((state: RootState) => state.auth.store.currency_id);
  const isLocked = !useMayChange();
  // Stays undefined until the price screen returns something, and so also tells whether the price
  // was edited here.
  const [price, setPrice] = useState<GrabFoodPriceValues>();
  const [description, setDescription] = useState(menu.description ?? '');
  // Read once, on the first render; later changes come only from the add-on screen.
  const [addOns, setAddOns] = useState<{ id: GrabFoodAddOnItemRecord['id']; name?: string }[]>(() =>
    params.modeAdd ? (params.menu.addon_item ?? []) : offeredAddOns(params.menu),
  );
  /** As last read by the screen that assigns them. */
  const [groups, setGroups] = useState<GrabFoodAddOnGroupRecord[]>();
  const { modMarketplace, modPOS, partnerMenu } = language;

  // In add mode the linked product must be there. A saved item may lack one and then shows its
  // alias name.
  const product = params.modeAdd
    ? { name: params.linkProduct.name, photo: params.linkProduct.photo_md }
    : { name: params.linkProduct?.name ?? menu.alias_name, photo: params.linkProduct?.default_photo };
  // A linked product brings only the plain price, so its text is made here; a saved item carries
  // both.
  const normal = params.modeAdd
    ? {
        original_price: params.linkProduct.sell_price_pos,
        foriginal_price: toMoney(params.linkProduct.sell_price_pos, 2, currency),
      }
    : { original_price: params.menu.original_price, foriginal_price: params.menu.foriginal_price };
  // The edited price is spread last and so replaces the stored values. The defaults apply only to
  // null or undefined, so a stored 0 is kept.
  const values: GrabFoodPriceValues = {
    formula_type: menu.formula_type ?? 1,
    is_percentage: menu.is_percentage ?? 0,
    percentage: menu.percentage ?? 0,
    amount: menu.amount ?? 0,
    alias_price: menu.alias_price,
    ...price,
  };
  // The stored text belongs to the stored price. After an edit it would be out of date, so
  // undefined makes the row format alias_price instead.
  const formatted = price || params.modeAdd ? undefined : params.menu.falias_price;

  // Sends the values as they stand, with an unsaved edit included, so opening the price again
  // continues from it.
  const openPrice = () =>
    navigate('GRAB_FOOD_PRICE_SCREEN', {
      title: partnerMenu.price,
      params: { menu: { ...values, ...normal, name: product.name, photo_md: product.photo } },
      returnData: setPrice,
    });

  const openAddOns = () =>
    navigate('GRAB_FOOD_ADD_ON_ITEM_SCREEN', {
      title: `${modMarketplace.addOnForItem} ${product.name}`,
      grabFoodStore,
      linkProduct: params.linkProduct,
      assignedAddOn: addOns as GrabFoodAddOnItemRecord[],
      // Coming back without a result keeps the present choice, whereas an empty array is truthy
      // and clears it.
      returnData: (assigned) => assigned && setAddOns(assigned),
      filterOriginAddon: setGroups,
    });

  async function save() {
    if (params.modeAdd) {
      // The old add-ons are taken out first, because the spread below adds the key only when some
      // are chosen; otherwise removing the last one would leave the old list in the entry.
      const { addon_item: _before, ...entry } = copyObject(params.menu);
      params.onSaveEdit?.({
        ...entry,
        ...values,
        description,
        ...(addOns.length > 0 && { addon_item: addOns.map(({ id, name }) => ({ id, name })) }),
      });
      return { status: true };
    }
    // Until the add-on screen has reported its groups, all earlier add-ons count; after that only
    // those found in the groups do. If addOnChoices gives nothing, addon_item is left out of the
    // request.
    const before = addOnsOf(params.menu).filter((one) => !groups || isKnown(one, groups));
    const addon_item = addOnChoices(before, addOns);
    return UPDATE_GRAB_FOOD_MENU_ACTION({
      store_grabfood_id: grabFoodStore.id,
      menu: [
        {
          ...entryOf(params.menu, params.section, params.category),
          ...values,
          description: description || params.menu.description,
          ...(addon_item && { addon_item }),
        },
      ],
    });
  }

  async function remove() {
    // A saved item is deleted at the service by its id. An unsaved one exists only with the
    // opener, so telling it is enough and success is reported at once.
    if (!params.modeAdd) return DELETE_GRAB_FOOD_MENU_ACTION(params.menu.id);
    params.onDeleteItem?.();
    return { status: true };
  }

  // Handed to both the form and the delete button; add mode has none, as its callbacks already
  // inform the opener.
  const reload = params.modeAdd ? undefined : params.returnData;
  return (
    <FormScreen isLocked={isLocked} onSave={save} reload={reload}>
      <ProductCard
        photo={product.photo}
        name={product.name}
        facts={[
          { label: language.category, value: category?.name },
          { label: modPOS.normalPrice, value: normal.foriginal_price },
        ]}
      />
      <Row
        title={modMarketplace.grabPrice}
        onPress={isLocked ? undefined : openPrice}
        right={<Icon name="chevron-right" size={20} container={styles.arrow} />}
        style={styles.row}
      >
        <Text style={TextStyles.semiBoldGreen}>{formatted || toMoney(values.alias_price, 2, currency)}</Text>
      </Row>
      <Input
        multiline
        title={partnerMenu.description}
        value={description}
        disabled={isLocked}
        onChangeText={setDescription}
      />
      <Section
        title={partnerMenu.addOns}
        action={
          !isLocked && (
            <Icon
              name="edit-2"
              color={PRIMARY_COLOR}
              label="modMarketplace.selectAddOn"
              onPress={openAddOns}
            />
          )
        }
      >
        {addOns.length > 0 ? (
          <Chips chosen={addOns.map(({ id, name }) => ({ id, value: name ?? '' }))} />
        ) : (
          <Text style={TextStyles.regular14GreyDark}>{partnerMenu.noAddOns}</Text>
        )}
      </Section>
      {!isLocked && <DeleteRecord question={partnerMenu.deleteItem} onDelete={remove} reload={reload} />}
    </FormScreen>
  );
}

const styles = StyleSheet.create({ arrow: { width: 20 }, row: { marginBottom: 0 } });
