import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodAddOnGroupRecord, GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { Shadowed } from '@/components/SharedComponents';
import { changing } from '@/services/update';
import type { Flag, Id } from '@/state/records';
import { GRAY1, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { AvailabilitySwitch } from '../shared/AvailabilitySwitch';
import { includesAddOn } from '../shared/menuItems';
import { MissingItems, OffMark, ruleText, stockText } from './addOnLabels';
import { offQuestion } from './offQuestion';
import { savingAddOns } from './saveAddOn';

type Props = {
  group: GrabFoodAddOnGroupRecord;
  assigned: readonly GrabFoodAddOnItemRecord[];
  store_grabfood_id: Id;
  isLocked: boolean;
};

export function AssignedGroup({ group, assigned, store_grabfood_id, isLocked }: Props) {
  const { saveGroup, saveItem } = savingAddOns(store_grabfood_id);
  return (
    <View style={styles.group}>
      <MissingItems group={group} />
      <Shadowed style={styles.card}>
        <Line
          isHead
          of={group}
          subtitle={ruleText(group)}
          question={offQuestion('group', group.name)}
          save={(change) => saveGroup(changing(change), group.id)}
          isLocked={isLocked}
        />
        {group.addon_items
          .filter((item) => includesAddOn(assigned, item))
          .map((item) => (
            <View key={item.id} style={[styles.item, !isOn(group.is_available) && styles.veiled]}>
              <Line
                of={item}
                subtitle={stockText(item)}
                question={offQuestion('item', item.name)}
                save={(change) => saveItem(changing(change), item.id)}
                isLocked={isLocked}
              />
            </View>
          ))}
      </Shadowed>
    </View>
  );
}

type LineProps = Pick<ComponentProps<typeof AvailabilitySwitch>, 'question' | 'save'> & {
  of: { id: Id; name: string; is_available: Flag };
  subtitle: string;
  isHead?: boolean;
  isLocked: boolean;
};

const Line = ({ of, subtitle, isHead, isLocked, ...saving }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.texts}>
      <Text style={isHead ? TextStyles.bold1 : TextStyles.semiBold}>{of.name}</Text>
      <Text style={TextStyles.regularSmallGreyDark}>{subtitle}</Text>
    </View>
    <OffMark {...of} />
    <AvailabilitySwitch {...saving} aria-label={of.name} of={of} disabled={isLocked} />
  </View>
);

const styles = StyleSheet.create({
  group: { gap: SPACE.s },
  card: { borderRadius: 10, paddingHorizontal: SPACE.l, paddingVertical: SPACE.xs },
  line: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  texts: { flex: 1, gap: 2 },
  item: { borderTopWidth: 1, borderTopColor: GRAY1 },
  veiled: { opacity: 0.5 },
});
