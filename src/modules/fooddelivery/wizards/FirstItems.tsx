/*
 * Lets the user collect products and adjust what each becomes on the menu, without keeping the
 * list itself: it arrives as `items` and is altered through `onChange`. A picked product gets a
 * starting entry from `entryOf`; a tap on its row opens the item editor, whose callbacks replace
 * that entry or drop the product. Sending the list to the partner is left to the parent.
 */
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  GET_GRAB_FOOD_PRODUCT_ACTION,
  type GrabFoodNewItem,
  type GrabFoodProduct,
  type GrabFoodSectionRecord,
  type GrabFoodStoreRecord,
  type RootState,
} from '@/actions/ServiceFacade';
import { FindField, Icon, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY_DARK } from '@/theme';
import { sameId, toMoney } from '@/utils';
import { byName } from './byName';

/** A product and what it becomes on the partner's menu. */
export type FirstItem = { product: GrabFoodProduct; entry: GrabFoodNewItem };

/**
 * A function of the current list instead of a finished list. The editor's callbacks run well after
 * the render that created them, and a list built from the `items` of that render would undo
 * whatever changed since.
 */
type Change = (items: FirstItem[]) => FirstItem[];
type Props = {
  store: GrabFoodStoreRecord;
  section: GrabFoodSectionRecord;
  items: FirstItem[];
  onChange: (change: Change) => void;
};

/**
 * The starting entry takes over the product's name and its `sell_price_pos`, and is available at
 * once. Later edits alter the entry alone, so the row shows the entry's name and price but the
 * product's photo.
 */
const entryOf = ({ id, type, name, sell_price_pos }: GrabFoodProduct): GrabFoodNewItem => ({
  product_type: type,
  product_id: id,
  alias_name: name,
  alias_price: sell_price_pos,
  is_available: 1,
  description: '',
});

/** Collects the first products for the partner's menu; each can be changed before it goes there. */
export function FirstItems({ store, section, items, onChange }: Props) {
  const currency = useSelector((state: RootState) => state.auth.store.currency_id);
  const { modMarketplace, partnerMenu } = language;
  // The first category of the section is the one given to the editor; in a section without
  // categories it is undefined, and the editor gets none.
  const [category] = section.categories;
  const isOf = (product: GrabFoodProduct) => (item: FirstItem) => sameId(item.product.id, product.id);
  // An empty pick ends before `onChange`. For a product already in the list the same array is
  // returned, so its edited entry is kept and not reset to the starting values.
  const add = (product?: GrabFoodProduct) =>
    product &&
    onChange((before) =>
      before.some(isOf(product)) ? before : [...before, { product, entry: entryOf(product) }],
    );
  const remove = (product: GrabFoodProduct) =>
    onChange((before) => before.filter((item) => !isOf(product)(item)));

  const open = ({ product, entry }: FirstItem) =>
    NavigationService.navigate('FOOD_DELIVERY_NAVIGATOR', {
      screen: 'GRAB_FOOD_EDIT_ITEM_SCREEN',
      params: {
        title: modMarketplace.changeItem,
        menu: entry,
        grabFoodStore: store,
        linkProduct: product,
        modeAdd: true,
        section,
        category: category && { id: category.id, is_alias: category.is_alias, name: category.name },
        // Both callbacks look the item up by product id. A saved edit replaces the whole entry and
        // keeps the product; if the item has been removed by then, the list's contents stay the
        // same.
        onDeleteItem: () => remove(product),
        onSaveEdit: (edited) =>
          onChange((before) =>
            before.map((item) => (isOf(product)(item) ? { ...item, entry: edited } : item)),
          ),
      },
    });

  return (
    <>
      <FindField
        title={partnerMenu.product}
        placeholder={partnerMenu.findProduct}
        read={GET_GRAB_FOOD_PRODUCT_ACTION}
        query={{ per_page: '15', section_id: section.id }}
        searchBy={byName}
        searchAfter={350}
        textOf={({ name }) => name}
        onPick={add}
      />
      <View>
        {items.map((item) => (
          <Row
            key={item.product.id}
            title={item.entry.alias_name}
            subtitle={toMoney(item.entry.alias_price, 2, currency)}
            image={item.product.photo_md ?? null}
            onPress={() => open(item)}
            aside={<Icon name="x" color={GRAY_DARK} label="delete" onPress={() => remove(item.product)} />}
          />
        ))}
      </View>
    </>
  );
}
