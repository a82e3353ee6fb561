import { useState } from 'react';
import {
  GET_GRAB_FOOD_ADD_ON_ACTION,
  POST_GRAB_FOOD_ADD_ON_ACTION,
  UPDATE_GRAB_FOOD_GROUP_ADD_ON_ACTION,
  type GrabFoodAddOnGroupRecord,
} from '@/actions/ServiceFacade';
import {
  Input,
  InputMultiplier,
  Pair,
  saveLatest,
  SheetForm,
  SwitchLabel,
  useDraft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { readRow } from '@/services/factories';
import type { Id } from '@/state/records';
import { isOn, tryParseInt } from '@/utils';
import { useErrorDialog } from '../shared/useErrorDialog';
import { OffQuestion } from './OffQuestion';
import { groupForm } from './useAddOnSwitches';

type Props = {
  /** The group to edit; undefined to create one. */
  group?: GrabFoodAddOnGroupRecord;
  store_grabfood_id: Id;
  onClose: () => void;
  onSaved: () => void;
};

const NEW = {
  name: '',
  is_must_selected: 0,
  selected_item_min: 0,
  selected_item_max: 1,
  is_available: 1,
} as const;

export function GroupForm({ group, store_grabfood_id, onClose, onSaved }: Props) {
  const draft = useDraft<Omit<GrabFoodAddOnGroupRecord, 'id' | 'addon_items'>>(group ?? NEW);
  const { values, set, text, flag } = draft;
  const [isAsking, setAsking] = useState(false);
  const { refuse, refusal } = useErrorDialog();
  const { modMarketplace, partnerListing } = language;
  const max = tryParseInt(values.selected_item_max);

  async function save() {
    const { nGroupName, nGroupName2, nAddOnMax, nAddOnMax2 } = modMarketplace;
    const wrong = !values.name
      ? group
        ? nGroupName2
        : nGroupName
      : max === 0 && (group ? nAddOnMax2 : nAddOnMax);
    if (wrong) {
      refuse(wrong);
      return { status: false };
    }
    const { is_available: _available, view_sort: _sort, ...form } = groupForm(values, store_grabfood_id);
    const result = group
      ? await saveLatest(
          () => readRow(GET_GRAB_FOOD_ADD_ON_ACTION(), group.id),
          (latest: GrabFoodAddOnGroupRecord) =>
            UPDATE_GRAB_FOOD_GROUP_ADD_ON_ACTION(groupForm(draft.over(latest), store_grabfood_id), group.id),
        )
      : await POST_GRAB_FOOD_ADD_ON_ACTION(form);
    if (result.status) onSaved();
    return result;
  }

  return (
    <SheetForm
      title={group ? modMarketplace.editAddGroup : partnerListing.newGroup}
      onSave={save}
      onClose={onClose}
    >
      <Input title={partnerListing.groupName} {...text('name')} />
      <SwitchLabel label={partnerListing.mustChoose} {...flag('is_must_selected')} />
      <Pair>
        <InputMultiplier whole title={partnerListing.least} maxNumber={max} {...text('selected_item_min')} />
        <InputMultiplier whole title={partnerListing.most} {...text('selected_item_max')} />
      </Pair>
      {group && (
        <SwitchLabel
          label={partnerListing.available}
          value={isOn(values.is_available)}
          onSwitch={(on) => (on ? set({ is_available: 1 }) : setAsking(true))}
        />
      )}
      <OffQuestion
        target={isAsking ? { kind: 'group', name: values.name } : undefined}
        onClose={() => setAsking(false)}
        onConfirm={() => set({ is_available: 0 })}
      />
      {refusal}
    </SheetForm>
  );
}
