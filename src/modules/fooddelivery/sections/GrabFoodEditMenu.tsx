/*
 * Draws one menu section with its categories and items, and holds the state of every form that
 * changes it. `open` names the form in use: the category order replaces the whole page, while the
 * others share one bottom `Modal`. Stored items are edited through `openItem`, whose callback
 * reads the menu again; collected but unsaved ones go through `openNewItem`, whose callbacks touch
 * just the list in `newItems`. Moves of items go to `order`, and while it reports a change, its
 * save sheet takes the place of the two add buttons.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  DELETE_GRAB_FOOD_CATEGORY_ACTION,
  DELETE_GRAB_FOOD_GROUP_ACTION,
  UPDATE_GRAB_FOOD_CATEGORY_ACTION,
  UPDATE_GRAB_FOOD_GROUP_ACTION,
  type GrabFoodCategoryRecord,
  type GrabFoodItemRecord,
} from '@/actions/ServiceFacade';
import {
  closeThen,
  Foot,
  Icon,
  MainButton,
  Modal,
  SaveSheet,
  SideButton,
  SortableScroll,
  useFront,
  useScreen,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { isOn } from '@/utils';
import { categoryRef } from '../menuItems';
import { AddCategory } from './AddCategory';
import { AddItems } from './AddItems';
import { CategoryOrder } from './CategoryOrder';
import { CategoryPart } from './CategoryPart';
import { HoursForm } from './HoursForm';
import { NameForm } from './NameForm';
import { SectionCard } from './SectionCard';
import { useItemOrder } from './useItemOrder';
import { useNewItems, type NewItem } from './useNewItems';
import { useSection } from './useSection';

/**
 * The strings name forms about the section as a whole; the object carries the category to be
 * renamed or deleted. With no value at all, no form is open.
 */
type Open = 'name' | 'hours' | 'category' | 'items' | 'order' | { category: GrabFoodCategoryRecord };

/** One section of the partner's menu: its hours, its categories, and the items in them. */
export function GrabFoodEditMenu() {
  const { store, section, reload } = useSection();
  const { navigate } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const { sideMargin } = useScreen();
  // The page draws its categories from `order.shown`, not from `section.categories`, so a view
  // added here that should follow the moves has to read from `order` too.
  const order = useItemOrder(section.categories, reload);
  // Kept here and not in `AddItems`, because closing the sheet must not lose what was collected.
  // Neither `close` nor `addItems` empties the list; a successful save in the sheet does.
  const newItems = useNewItems();
  const [chosen, setChosen] = useState<GrabFoodCategoryRecord>();
  const [open, setOpen] = useState<Open>();
  /** The sheet of new items makes way for the editor of one of them, and is there again afterwards. */
  const [isAway, setAway] = useState(false);
  const isFront = useFront();
  const [wasFront, setWasFront] = useState(isFront);
  // Setting state during render is allowed in React as long as a condition stops it: after
  // `setWasFront` both values are equal, and the repeated render skips this block. The repeat
  // happens before the children render, so they don't see the outdated value. When the screen
  // comes to the front again, `isAway` falls back to false and the sheet reappears, since `open`
  // still says 'items'.
  if (wasFront !== isFront) {
    setWasFront(isFront);
    if (isFront) setAway(false);
  }
  // Resets just the form in use; `chosen` and `newItems` keep their values.
  const close = () => setOpen(undefined);
  const { modMarketplace, partnerMenu } = language;
  const title = modMarketplace.changeItem;

  const openItem = (category: GrabFoodCategoryRecord, item: GrabFoodItemRecord) =>
    navigate('GRAB_FOOD_EDIT_ITEM_SCREEN', {
      title,
      modeAdd: false,
      menu: item,
      linkProduct: item.detail,
      grabFoodStore: store,
      category: categoryRef(category),
      section,
      // `void` drops the promise, so the callback returns nothing and its caller does not wait for
      // the menu to be read.
      returnData: () => void reload(),
    });

  // Hiding the sheet is the first step given to `closeThen`, opening the editor the second. The
  // sheet is hidden through `isAway` and not through `close`, because `open` has to keep 'items'
  // for the sheet to come back with its category and list.
  const openNewItem = ({ product, entry }: NewItem) =>
    closeThen(
      () => setAway(true),
      () =>
        navigate('GRAB_FOOD_EDIT_ITEM_SCREEN', {
          title,
          modeAdd: true,
          menu: entry,
          linkProduct: product,
          grabFoodStore: store,
          category: chosen && categoryRef(chosen),
          section,
          // Both callbacks find the item by its product id, so they still hit the right one if
          // others were added or removed in the meantime.
          onSaveEdit: (changed) => newItems.change(product.id, changed),
          onDeleteItem: () => newItems.remove(product.id),
        }),
    );

  // A category's own add button passes that category, so it is already filled in. The button at
  // the foot passes none, which also clears an earlier choice and makes the user select one in the
  // sheet.
  function addItems(category?: GrabFoodCategoryRecord) {
    setChosen(category);
    setOpen('items');
  }

  // This return has to stay below the hooks: React needs them to run in the same order on every
  // render, whichever view is drawn. The icon that leads here is shown from two categories on, as
  // a single one has no order to change.
  if (open === 'order') {
    return <CategoryOrder categories={section.categories} onClose={close} reload={reload} />;
  }
  const form = { store, section, onClose: close, reload };
  // For the string forms and for undefined this gives undefined, which keeps the category's
  // `NameForm` out of the modal. The record is the one held since the tap; a reload of the section
  // does not replace it while the form is open.
  const edited = typeof open === 'object' ? open.category : undefined;
  return (
    <View style={styles.page}>
      <SortableScroll
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, { marginHorizontal: sideMargin }]}
      >
        <SectionCard section={section} onRename={() => setOpen('name')} onHours={() => setOpen('hours')} />
        <View style={styles.head}>
          <View style={styles.grows}>
            <Text role="heading" style={TextStyles.bold2}>
              {partnerMenu.categories}
            </Text>
            <Text style={TextStyles.regularSmallGreyDark}>{partnerMenu.moveItems}</Text>
          </View>
          {section.categories.length > 1 && (
            <Icon
              name="layers"
              size={20}
              color={PRIMARY_COLOR}
              label="partnerMenu.moveCategories"
              onPress={() => setOpen('order')}
            />
          )}
        </View>
        {order.shown.map((category) => (
          <CategoryPart
            key={category.id}
            category={category}
            onEdit={() => setOpen({ category })}
            onAdd={() => addItems(category)}
            onItem={(item) => openItem(category, item)}
            onMove={(places) => order.move(category, places)}
          />
        ))}
      </SortableScroll>
      {order.hasChanged ? (
        <SaveSheet isShown onSave={order.save} />
      ) : (
        <Foot>
          <SideButton
            title={partnerMenu.addCategory}
            onPress={() => setOpen('category')}
            containerStyle={styles.button}
          />
          <MainButton
            title={partnerMenu.addItems}
            onPress={() => addItems()}
            containerStyle={styles.button}
          />
        </Foot>
      )}
      <Modal place="bottom" isVisible={open !== undefined && !isAway} onClose={close} backdropOpacity={0.4}>
        {open === 'hours' && <HoursForm {...form} />}
        {open === 'category' && <AddCategory {...form} />}
        {open === 'items' && (
          <AddItems
            {...form}
            category={chosen}
            onCategory={setChosen}
            newItems={newItems}
            onItem={openNewItem}
          />
        )}
        {open === 'name' && (
          <NameForm
            {...form}
            title={partnerMenu.renameSection}
            label={modMarketplace.sectionN}
            name={section.name}
            missing={modMarketplace.sectionNFill}
            question={partnerMenu.deleteSection}
            onRename={(name) =>
              UPDATE_GRAB_FOOD_GROUP_ACTION({ store_grabfood_id: store.id, name }, section.id)
            }
            onDelete={() => DELETE_GRAB_FOOD_GROUP_ACTION(section.id)}
          />
        )}
        {edited && (
          <NameForm
            {...form}
            title={modMarketplace.editCat}
            label={partnerMenu.categoryName}
            name={edited.name}
            missing={modMarketplace.fillChooseCat}
            question={partnerMenu.deleteCategory}
            onRename={(name) =>
              UPDATE_GRAB_FOOD_CATEGORY_ACTION(
                {
                  store_grabfood_id: store.id,
                  category: {
                    id: edited.origin_category_id ?? undefined,
                    // With a name of its own it no longer follows the store's category.
                    is_alias: name === edited.name ? edited.is_alias : 1,
                    is_available: isOn(edited.is_available) ? 1 : 0,
                    name,
                  },
                },
                edited.id,
              )
            }
            onDelete={() => DELETE_GRAB_FOOD_CATEGORY_ACTION(edited.id)}
          />
        )}
      </Modal>
    </View>
  );
}

/**
 * `grows` takes the width left over in the heading row, which pushes the order icon to its far
 * end.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  content: { padding: SPACE.l, gap: SPACE.m },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  grows: { flex: 1, gap: 2 },
  button: { flex: 1, height: 44 },
});
