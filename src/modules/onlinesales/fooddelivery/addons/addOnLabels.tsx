/*
 * Small labels and notices that turn add-on records into display text, shared by the add-on views.
 * They take the numbers from the records and the wording from the language tables, and render
 * nothing where there is nothing to say.
 */
import { Text } from 'react-native';
import type { GrabFoodAddOnGroupRecord, GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { Notice, StatusBadge } from '@/components/SharedComponents';
import { counted, language } from '@/languages';
import type { Flag } from '@/state/records';
import { RED, TextStyles } from '@/theme';
import { isOn, tryParseInt } from '@/utils';

/** A group's selection rule, such as "Required • Choose up to 3 items". */
export function ruleText({ is_must_selected, selected_item_max }: GrabFoodAddOnGroupRecord) {
  const { maximumItemSel, mustSelect } = language.modMarketplace;
  // Number() makes 0 and '0' both count as optional; other values read as required.
  const kind = Number(is_must_selected) === 0 ? language.modGlobal.optional : mustSelect;
  return `${kind} • ${maximumItemSel[0]} ${tryParseInt(selected_item_max)} ${maximumItemSel[1]}`;
}

/**
 * Empty parts are filtered out before joining, so a missing price or stock text leaves no stray
 * bullet.
 */
export const stockText = ({ falias_price, origin_qty }: GrabFoodAddOnItemRecord) =>
  [falias_price, counted(origin_qty, 'stock')].filter(Boolean).join(' • ');

/** Warns that a group has fewer items than customers may choose. */
export function MissingItems({ group }: { group: GrabFoodAddOnGroupRecord }) {
  // With a maximum of 3 and one item, 2 are missing. Zero or less means the group has enough
  // items, so no notice is shown.
  const missing = tryParseInt(group.selected_item_max) - group.addon_items.length;
  if (missing <= 0) return null;
  const [before, between, after] = language.modMarketplace.totalAddonReq;
  return (
    <Notice
      kind="warning"
      text={
        <>
          {before}
          <Text style={TextStyles.bold}>{group.name}</Text>
          {between}
          {missing}
          {after}
        </>
      }
    />
  );
}

/** Badge for an unavailable add-on or group. */
export const OffMark = ({ is_available }: { is_available: Flag }) =>
  isOn(is_available) ? null : <StatusBadge text={language.modGlobal.notAvail} color={RED} />;
