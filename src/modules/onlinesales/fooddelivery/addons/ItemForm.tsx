import { useState } from 'react';
import {
  DELETE_GRAB_FOOD_ADD_ON_ITEM_ACTION,
  GET_GRAB_FOOD_ADD_ON_ACTION,
  UPDATE_GRAB_FOOD_ADD_ON_ITEM_ACTION,
  type GrabFoodAddOnGroupRecord,
  type GrabFoodAddOnItemRecord,
} from '@/actions/ServiceFacade';
import {
  DeleteRecord,
  Input,
  saveLatest,
  SheetForm,
  SwitchLabel,
  useDraft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { isOn, readNumber, sameId } from '@/utils';
import { OffQuestion } from './OffQuestion';

type Props = {
  item: GrabFoodAddOnItemRecord;
  store_grabfood_id: Id;
  onClose: () => void;
  onSaved: () => void;
};

const valuesOf = (item: GrabFoodAddOnItemRecord) => ({
  alias_price: readNumber(item.alias_price ?? item.price),
  is_available: isOn(item.is_available),
});

export function ItemForm({ item, store_grabfood_id, onClose, onSaved }: Props) {
  const draft = useDraft(valuesOf(item));
  const { values, set } = draft;
  const [isAsking, setAsking] = useState(false);
  const { partnerListing, partnerMenu } = language;

  async function save() {
    const result = await saveLatest(
      () => GET_GRAB_FOOD_ADD_ON_ACTION(),
      (groups: GrabFoodAddOnGroupRecord[]) => {
        const latest =
          groups.flatMap(({ addon_items }) => addon_items).find(({ id }) => sameId(id, item.id)) ?? item;
        const { alias_price, is_available } = draft.over(valuesOf(latest));
        return UPDATE_GRAB_FOOD_ADD_ON_ITEM_ACTION(
          { store_grabfood_id, alias_price, is_available: is_available ? 1 : 0, view_sort: latest.view_sort },
          item.id,
        );
      },
    );
    if (result.status) onSaved();
    return result;
  }

  return (
    <SheetForm title={item.name} onSave={save} onClose={onClose}>
      <Input
        title={partnerMenu.price}
        decimal
        currency
        value={values.alias_price}
        onChangeText={(alias_price) => set({ alias_price })}
      />
      <SwitchLabel
        label={partnerListing.available}
        value={values.is_available}
        onSwitch={(on) => (on ? set({ is_available: true }) : setAsking(true))}
      />
      <DeleteRecord
        question={partnerListing.deleteAddOn}
        onDelete={() => DELETE_GRAB_FOOD_ADD_ON_ITEM_ACTION(item.id)}
        onDeleted={() => {
          onSaved();
          onClose();
        }}
      />
      <OffQuestion
        target={isAsking ? { kind: 'item', name: item.name } : undefined}
        onClose={() => setAsking(false)}
        onConfirm={() => set({ is_available: false })}
      />
    </SheetForm>
  );
}
