import { useState } from 'react';
import { IMG_NO_ADDON } from '@/assets/empty';
import {
  closeThen,
  FormScreen,
  PlusButton,
  EmptyOrError,
  useDraft,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { addOnEntry, includesAddOn, keepKnown, offeredAddOns } from '../shared/menuItems';
import { savingItem } from '../shared/saveMenu';
import { useCanEditFoodDelivery } from '../shared/useCanEditFoodDelivery';
import { AddOnPicker } from './AddOnPicker';
import { AssignedGroup } from './AssignedGroup';
import { useAddOnGroups } from './useAddOnGroups';

export function GrabFoodAddOnItem() {
  const { grabFoodStore, item, assignedAddOn, returnData, filterOriginAddon } = useParams(
    'FOOD_DELIVERY_NAVIGATOR',
    'GRAB_FOOD_ADD_ON_ITEM_SCREEN',
  );
  const { navigate } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const isLocked = !useCanEditFoodDelivery();
  const record = useAddOnGroups(filterOriginAddon);
  const groups = record.data ?? [];
  const draft = useDraft({ addOns: assignedAddOn ?? [] });
  const [isPicking, setPicking] = useState(false);
  const assigned = keepKnown(draft.values.addOns, groups);
  const offered = groups.filter(({ addon_items }) => addon_items.some((one) => includesAddOn(assigned, one)));
  const { modMarketplace } = language;

  const saveItem = savingItem({
    values: (latest) => ({ addOns: offeredAddOns(latest) }),
    entry: ({ addOns }, stored) => addOnEntry(stored.item, addOns, groups),
  });
  async function save() {
    if (item) return saveItem(draft, { id: item.id });
    returnData?.(assigned);
    return { status: true };
  }

  const openGroups = () =>
    closeThen(
      () => setPicking(false),
      () => navigate('GRAB_FOOD_ADD_ON_SCREEN', { title: modMarketplace.addOnList, grabFoodStore }),
    );

  return (
    <FormScreen record={record} isLocked={isLocked} onSave={save}>
      {!isLocked && <PlusButton title={modMarketplace.selectAddOn} onPress={() => setPicking(true)} />}
      {offered.length === 0 && <EmptyOrError text={modMarketplace.uhNoAddon} picture={IMG_NO_ADDON} />}
      {offered.map((group) => (
        <AssignedGroup
          key={group.id}
          group={group}
          assigned={assigned}
          isLocked={isLocked}
          store_grabfood_id={grabFoodStore.id}
        />
      ))}
      <AddOnPicker
        isVisible={isPicking}
        onClose={() => setPicking(false)}
        groups={groups}
        assigned={assigned}
        onSave={(addOns) => draft.set({ addOns })}
        onAdd={openGroups}
      />
    </FormScreen>
  );
}
