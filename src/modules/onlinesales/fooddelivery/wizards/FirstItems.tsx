import type { GrabFoodSectionRecord, GrabFoodStoreRecord } from '@/actions/ServiceFacade';
import { useStack } from '@/components/SharedComponents';
import { language } from '@/languages';
import { categoryRef } from '../shared/menuItems';
import { NewItemsField } from '../shared/NewItemsField';
import type { NewItem, NewItems } from '../shared/useNewItems';

type Props = { store: GrabFoodStoreRecord; section: GrabFoodSectionRecord; newItems: NewItems };

/** Collects the first products of the menu; each can be edited before it is saved. */
export function FirstItems({ store, section, newItems }: Props) {
  const { navigate } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const [category] = section.categories;

  const open = ({ product, entry }: NewItem) =>
    navigate('GRAB_FOOD_EDIT_ITEM_SCREEN', {
      title: language.modMarketplace.changeItem,
      menu: entry,
      grabFoodStore: store,
      linkProduct: product,
      modeAdd: true,
      category: category && categoryRef(category),
      onDeleteItem: () => newItems.remove(product),
      onSaveEdit: (edited) => newItems.change(product, edited),
    });

  return (
    <NewItemsField
      isEager
      sectionId={section.id}
      newItems={newItems}
      onPick={(product) => newItems.has(product) || newItems.add(product)}
      onOpen={open}
    />
  );
}
