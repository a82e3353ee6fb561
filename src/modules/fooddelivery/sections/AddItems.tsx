/*
 * Gathers products for one category and sends them to the partner in a single request. A product
 * found in the search field goes through `pick` into `newItems`, which belongs to the parent, as
 * the chosen category does, so neither depends on this sheet staying mounted. A tap on a collected
 * row hands the item to `onItem` for editing. `save` posts the entries, then empties the list and
 * reads the menu again before its result goes back to the form.
 */
import { Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import {
  GET_GRAB_FOOD_PRODUCT_ACTION,
  POST_GRAB_FOOD_MENU_ITEM_ACTION,
  type GrabFoodCategoryRecord,
  type GrabFoodProduct,
} from '@/actions/ServiceFacade';
import { FindField, Icon, InputList, Row, SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { RootState } from '@/state';
import { TextStyles } from '@/theme';
import { isOn, toMoney } from '@/utils';
import { useRefusal } from '../useRefusal';
import type { SectionFormProps } from './forms';
import type { NewItem, useNewItems } from './useNewItems';

type Props = SectionFormProps & {
  category?: GrabFoodCategoryRecord;
  onCategory: (category: GrabFoodCategoryRecord) => void;
  newItems: ReturnType<typeof useNewItems>;
  onItem: (item: NewItem) => void;
};

/** Collects products for a category, and puts them on the partner's menu together. */
export function AddItems({ store, section, category, newItems, onClose, reload, ...on }: Props) {
  const currency = useSelector((state: RootState) => state.auth.store.currency_id);
  const { refuse, refusal } = useRefusal();
  const { modMarketplace, partnerMenu } = language;

  function pick(product?: GrabFoodProduct) {
    if (!product) return;
    // The duplicate check comes first, so a product already in the list is reported as such even
    // when no category is set.
    if (newItems.has(product.id)) refuse(modMarketplace.itemAlrSelect);
    else if (!category) refuse(modMarketplace.selectCatF);
    else newItems.add(product);
  }

  async function save() {
    // With neither a category nor items, the message asks for the category; the one about items
    // needs a category to be set. No request is sent in either case.
    if (!category || newItems.items.length === 0) {
      refuse(category ? modMarketplace.selectItemF : modMarketplace.selectCatF);
      return { status: false };
    }
    // An alias goes out under its own id, another category under its origin id if it has one. With
    // id 7 and origin 3, the request carries 7 when `is_alias` is on and 3 when it is off; with a
    // null origin it carries 7 again.
    const { id, is_alias, origin_category_id, name } = category;
    const result = await POST_GRAB_FOOD_MENU_ITEM_ACTION({
      store_grabfood_id: store.id,
      group_id: section.id,
      category: { id: isOn(is_alias) ? id : (origin_category_id ?? id), is_alias, name },
      menu: newItems.items.map(({ entry }) => entry),
    });
    // A refused request leaves the list as it was, so the same items can be sent again.
    if (result.status) {
      newItems.clear();
      await reload();
    }
    return result;
  }

  return (
    <SheetForm title={partnerMenu.addItems} onSave={save} onClose={onClose}>
      <InputList
        title={language.category}
        placeholder={modMarketplace.selectCatF}
        data={section.categories.map((one) => ({ ...one, value: one.name }))}
        value={category ? { id: category.id, value: category.name } : null}
        onChange={on.onCategory}
      />
      <FindField
        alwaysShowSuggestions={false}
        title={partnerMenu.product}
        placeholder={partnerMenu.findProduct}
        read={GET_GRAB_FOOD_PRODUCT_ACTION}
        query={{ per_page: '15', section_id: section.id }}
        searchBy={(text) => ({ search_column: 'name', search_text: text })}
        searchAfter={350}
        textOf={({ name }) => name}
        onPick={pick}
      />
      {newItems.items.length > 0 && (
        <Text role="heading" style={TextStyles.semiBold}>
          {`${partnerMenu.chosenItems} (${newItems.items.length})`}
        </Text>
      )}
      <View>
        {newItems.items.map((item) => (
          <Row
            key={item.product.id}
            title={item.product.name}
            subtitle={toMoney(item.entry.alias_price, 2, currency)}
            image={item.product.photo_md ?? null}
            onPress={() => on.onItem(item)}
            aside={<Icon name="x" label="delete" onPress={() => newItems.remove(item.product.id)} />}
          />
        ))}
      </View>
      {refusal}
    </SheetForm>
  );
}
