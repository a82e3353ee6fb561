/*
 * A sheet form that creates an add-on group or edits an existing one, depending on whether a group
 * is passed. Both cases share one draft, started from the record or from the defaults, and one
 * save function that validates before sending. Editing goes through the shared saver with the
 * whole draft, while creating posts the values directly.
 */
import { POST_GRAB_FOOD_ADD_ON_ACTION, type GrabFoodAddOnGroupRecord } from '@/actions/ServiceFacade';
import {
  Input,
  InputMultiplier,
  Pair,
  SheetForm,
  SwitchLabel,
  useDraft,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { Id } from '@/state/records';
import { tryParseInt } from '@/utils';
import { AskingSwitch } from '../shared/AvailabilitySwitch';
import { useErrorDialog } from '../shared/useErrorDialog';
import { offQuestion } from './offQuestion';
import { groupValues, savingAddOns } from './saveAddOn';

/**
 * The presence of group picks the title, the error texts, the availability switch and the way of
 * saving.
 */
type Props = {
  /** The group to edit; undefined to create one. */
  group?: GrabFoodAddOnGroupRecord;
  store_grabfood_id: Id;
  onClose: () => void;
};

/**
 * Starting values of a new group: optional, with none to one item to choose.
 */
const NEW = {
  name: '',
  is_must_selected: 0,
  selected_item_min: 0,
  selected_item_max: 1,
  is_available: 1,
} as const;

export function GroupForm({ group, store_grabfood_id, onClose }: Props) {
  // groupValues renames is_must_selected to must_be_selected, which is the key the switch below
  // binds to.
  const draft = useDraft(groupValues(group ?? NEW));
  const { values, text, flag } = draft;
  const { refuse, refusal } = useErrorDialog();
  const { modMarketplace, partnerListing } = language;
  // Parsed once for both the check on saving and the upper limit of the minimum field.
  const max = tryParseInt(values.selected_item_max);

  // The checks run in order and the first failure ends the save before any request. A minimum of 3
  // with a maximum of 2 is refused; equal numbers pass.
  async function save() {
    const { nGroupName, nGroupName2, nAddOnMax, nAddOnMax2 } = modMarketplace;
    if (!values.name) return refuse(group ? nGroupName2 : nGroupName);
    if (max === 0) return refuse(group ? nAddOnMax2 : nAddOnMax);
    if (tryParseInt(values.selected_item_min) > max) return refuse(partnerListing.leastAboveMost);
    if (group) return savingAddOns(store_grabfood_id).saveGroup(draft, group.id);
    // The availability switch is shown only when editing, so a new group is posted without that
    // value.
    const { is_available: _available, ...form } = values;
    return POST_GRAB_FOOD_ADD_ON_ACTION({ store_grabfood_id, ...form });
  }

  return (
    <SheetForm
      title={group ? modMarketplace.editAddGroup : partnerListing.newGroup}
      onSave={save}
      onClose={onClose}
    >
      <Input title={partnerListing.groupName} {...text('name')} />
      <SwitchLabel label={partnerListing.mustChoose} {...flag('must_be_selected')} />
      <Pair>
        <InputMultiplier whole title={partnerListing.least} maxNumber={max} {...text('selected_item_min')} />
        <InputMultiplier whole title={partnerListing.most} {...text('selected_item_max')} />
      </Pair>
      {group && (
        <AskingSwitch
          label={partnerListing.available}
          question={offQuestion('group', values.name)}
          {...flag('is_available')}
        />
      )}
      {refusal}
    </SheetForm>
  );
}
