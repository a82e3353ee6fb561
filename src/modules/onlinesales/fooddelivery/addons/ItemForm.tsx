/*
 * A sheet form for one existing add-on item: its price, its availability and its deletion. Price
 * and switch edit a draft that is written only on saving, whereas deletion sends its own request
 * and then closes the sheet. The name serves as the title and cannot be edited here.
 */
import { DELETE_GRAB_FOOD_ADD_ON_ITEM_ACTION, type GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { DeleteRecord, Input, SheetForm, useDraft } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { readNumber } from '@/utils';
import { AskingSwitch } from '../shared/AvailabilitySwitch';
import { offQuestion } from './offQuestion';
import { itemValues, savingAddOns } from './saveAddOn';

type Props = {
  item: GrabFoodAddOnItemRecord;
  store_grabfood_id: Id;
  onClose: () => void;
};

export function ItemForm({ item, store_grabfood_id, onClose }: Props) {
  // The draft's price starts from alias_price, or from price where that is null or undefined.
  const draft = useDraft(itemValues(item));
  const { partnerListing, partnerMenu } = language;

  // The saver is bound to the store, so the save handler needs only the draft and the item id.
  const { saveItem } = savingAddOns(store_grabfood_id);
  return (
    <SheetForm title={item.name} onSave={() => saveItem(draft, item.id)} onClose={onClose}>
      <Input
        title={partnerMenu.price}
        decimal
        currency
        value={readNumber(draft.values.alias_price)}
        onChangeText={(alias_price) => draft.set({ alias_price })}
      />
      <AskingSwitch
        label={partnerListing.available}
        question={offQuestion('item', item.name)}
        {...draft.flag('is_available')}
      />
      <DeleteRecord
        question={partnerListing.deleteAddOn}
        onDelete={() => DELETE_GRAB_FOOD_ADD_ON_ITEM_ACTION(item.id)}
        onDeleted={onClose}
      />
    </SheetForm>
  );
}
