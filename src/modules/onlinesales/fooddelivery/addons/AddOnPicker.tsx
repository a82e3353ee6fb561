import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { GrabFoodAddOnGroupRecord, GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { IMG_NO_ADDON } from '@/assets/empty';
import {
  CheckBox,
  DialogHead,
  Modal,
  PickRow,
  PlusButton,
  EmptyOrError,
  SaveButton,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { tryParseInt } from '@/utils';
import { includesAddOn } from '../shared/menuItems';
import { useErrorDialog } from '../shared/useErrorDialog';
import { MissingItems, OffMark, ruleText, stockText } from './addOnLabels';
import { underfilledGroup, toggleGroup, toggleItem } from './selection';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  groups: readonly GrabFoodAddOnGroupRecord[];
  assigned: GrabFoodAddOnItemRecord[];
  onSave: (assigned: GrabFoodAddOnItemRecord[]) => void;
  /** Opens the screen where groups are created. */
  onAdd: () => void;
};

/** Selects a menu item's add-ons. Dismissing it by the backdrop keeps the selection. */
export function AddOnPicker({ isVisible, onClose, groups, assigned, onSave, onAdd }: Props) {
  const [chosen, setChosen] = useState(assigned);
  const { refuse, refusal } = useErrorDialog();
  const { addAddOn, groupAddonReq, selectAddOn, uhNoAddon } = language.modMarketplace;

  function discard() {
    setChosen(assigned);
    onClose();
  }

  function save() {
    const short = underfilledGroup(chosen, groups);
    const [before, between, after] = groupAddonReq;
    if (short)
      return refuse(`${before}${short.name}${between}${tryParseInt(short.selected_item_max)}${after}`);
    onSave(chosen);
    onClose();
  }

  const add = <PlusButton title={addAddOn} onPress={onAdd} />;
  return (
    <Modal place="tall" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
      <DialogHead title={selectAddOn} closeLabel="back" onClose={discard} />
      <ScrollView contentContainerStyle={styles.list}>
        {groups.length === 0 && <EmptyOrError text={uhNoAddon} picture={IMG_NO_ADDON} />}
        {add}
        {groups.map((group) => (
          <View key={group.id} style={styles.group}>
            <MissingItems group={group} />
            <View style={styles.head}>
              <View style={styles.texts}>
                <Text role="heading" style={TextStyles.bold1}>
                  {group.name}
                </Text>
                <Text style={TextStyles.regularSmallGreyDark}>{ruleText(group)}</Text>
              </View>
              <OffMark {...group} />
              <CheckBox
                aria-label={group.name}
                value={group.addon_items.some((item) => includesAddOn(chosen, item))}
                onChange={() => setChosen(toggleGroup(chosen, group))}
              />
            </View>
            <View>
              {group.addon_items.map((item) => (
                <PickRow
                  key={item.id}
                  title={item.name}
                  subtitle={stockText(item)}
                  pick={{
                    isPicked: includesAddOn(chosen, item),
                    isBlocked: false,
                    toggle: () => setChosen(toggleItem(chosen, item)),
                  }}
                >
                  <OffMark {...item} />
                </PickRow>
              ))}
            </View>
          </View>
        ))}
      </ScrollView>
      {groups.length > 0 && <SaveButton onPress={save} containerStyle={styles.save} />}
      {refusal}
    </Modal>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 2 },
  list: { padding: SPACE.l, paddingTop: SPACE.xs, gap: SPACE.m },
  group: { gap: SPACE.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m, paddingRight: SPACE.m },
  save: { height: 44, margin: SPACE.m },
});
