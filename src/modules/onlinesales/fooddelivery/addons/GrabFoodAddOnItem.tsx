import { useState } from 'react';
import { type GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { IMG_NO_ADDON } from '@/assets/empty';
import {
  closeThen,
  FormScreen,
  PlusButton,
  EmptyOrError,
  useParams,
  useStack,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { addOnChoices, addOnsOver, includesAddOn, keepKnown, offeredAddOns } from '../shared/menuItems';
import { useCanEditFoodDelivery } from '../shared/useCanEditFoodDelivery';
import { AddOnPicker } from './AddOnPicker';
import { AssignedGroup } from './AssignedGroup';
import { OffQuestion } from './OffQuestion';
import { useAddOnGroups } from './useAddOnGroups';
import { useAddOnSwitches } from './useAddOnSwitches';
import { saveMenuItem } from '../shared/saveMenuItem';

export function GrabFoodAddOnItem() {
  const params = useParams('FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_ADD_ON_ITEM_SCREEN');
  const { grabFoodStore, item, section, category, saveMode = false, returnData } = params;
  const { navigate } = useStack('FOOD_DELIVERY_NAVIGATOR');
  const isLocked = !useCanEditFoodDelivery();
  const record = useAddOnGroups(saveMode ? undefined : params.filterOriginAddon);
  const { groups, start, question } = useAddOnSwitches(record, grabFoodStore.id);
  const before = params.assignedAddOn ?? [];
  const [chosen, setChosen] = useState(before);
  const [isPicking, setPicking] = useState(false);
  const assigned = keepKnown(chosen, groups);
  const offered = groups.filter(({ addon_items }) => addon_items.some((one) => includesAddOn(assigned, one)));
  const { modMarketplace } = language;

  async function save() {
    if (!saveMode || !item || !section || !category) return { status: true };
    return saveMenuItem(item.id, { store_grabfood_id: grabFoodStore.id, section, category }, (latest) => {
      const now = addOnsOver(offeredAddOns(latest), before, assigned);
      const addon_item = addOnChoices(keepKnown(params.originAddons ?? [], groups), now);
      return addon_item ? { addon_item } : {};
    });
  }

  const openGroups = () =>
    closeThen(
      () => setPicking(false),
      () =>
        navigate('GRAB_FOOD_ADD_ON_SCREEN', {
          title: modMarketplace.addOnList,
          assignMode: false,
          assignedAddOn: assigned,
          grabFoodStore,
          returnData: () => void record.reload(),
        }),
    );

  return (
    <FormScreen
      record={record}
      isLocked={isLocked}
      onSave={save}
      reload={() => (saveMode ? returnData() : returnData(assigned))}
    >
      {!isLocked && <PlusButton title={modMarketplace.selectAddOn} onPress={() => setPicking(true)} />}
      {offered.length === 0 && <EmptyOrError text={modMarketplace.uhNoAddon} picture={IMG_NO_ADDON} />}
      {offered.map((group) => (
        <AssignedGroup
          key={group.id}
          group={group}
          assigned={assigned}
          isLocked={isLocked}
          onSwitch={(on: boolean, one?: GrabFoodAddOnItemRecord) => start(group, on, one)}
        />
      ))}
      <AddOnPicker
        isVisible={isPicking}
        onClose={() => setPicking(false)}
        groups={groups}
        assigned={assigned}
        onSave={setChosen}
        onAdd={openGroups}
      />
      <OffQuestion {...question} />
    </FormScreen>
  );
}
