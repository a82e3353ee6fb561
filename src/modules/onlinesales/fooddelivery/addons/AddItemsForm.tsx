import { useState } from 'react';
import {
  GET_GRAB_FOOD_ORIGIN_ADD_ON_ACTION,
  POST_GRAB_FOOD_ADD_ON_ITEM_ACTION,
  type GrabFoodAddOnGroupRecord,
  type GrabFoodOriginAddOn,
} from '@/actions/ServiceFacade';
import { InputList, PickField, SheetForm } from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { byName } from '../shared/byName';
import { useErrorDialog } from '../shared/useErrorDialog';

type Props = {
  groups: readonly GrabFoodAddOnGroupRecord[];
  /** The group from which the form was opened. */
  group: GrabFoodAddOnGroupRecord;
  store_grabfood_id: Id;
  onClose: () => void;
  reload: () => Promise<void>;
};

export function AddItemsForm({ groups, group, store_grabfood_id, ...sheet }: Props) {
  const [chosen, setChosen] = useState<{ id: Id; value: string }>({ id: group.id, value: group.name });
  const [addOns, setAddOns] = useState<GrabFoodOriginAddOn[]>([]);
  const { refuse, refusal } = useErrorDialog();
  const { modMarketplace, partnerListing } = language;

  async function save() {
    if (addOns.length === 0) return refuse(modMarketplace.addOnNSel);
    return POST_GRAB_FOOD_ADD_ON_ITEM_ACTION({
      store_grabfood_id,
      menu_addon_id: chosen.id,
      addon_item: addOns.map(({ id, price, alias_price }) => ({ id, alias_price: alias_price ?? price })),
    });
  }

  return (
    <SheetForm title={partnerListing.addToGroup} onSave={save} {...sheet}>
      <InputList
        title={partnerListing.group}
        data={groups.map(({ id, name }) => ({ id, value: name }))}
        value={chosen}
        onChange={setChosen}
      />
      <PickField
        title={partnerListing.ownAddOns}
        placeholder={modMarketplace.selectAddOn}
        action={GET_GRAB_FOOD_ORIGIN_ADD_ON_ACTION}
        query={(text) => (text ? byName(text) : {})}
        isInstantList
        picked={addOns}
        onPick={setAddOns}
      />
      {refusal}
    </SheetForm>
  );
}
