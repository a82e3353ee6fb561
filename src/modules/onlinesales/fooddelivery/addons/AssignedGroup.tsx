import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodAddOnGroupRecord, GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { Shadowed, SwitchLabel } from '@/components/SharedComponents';
import { GRAY1, SPACE, TextStyles } from '@/theme';
import { isOn } from '@/utils';
import { includesAddOn } from '../shared/menuItems';
import { MissingItems, OffMark, ruleText, stockText } from './addOnLabels';

type Props = {
  group: GrabFoodAddOnGroupRecord;
  assigned: readonly GrabFoodAddOnItemRecord[];
  /** Toggles the availability of the group or one of its items. */
  onSwitch: (on: boolean, item?: GrabFoodAddOnItemRecord) => void;
  isLocked: boolean;
};

export const AssignedGroup = ({ group, assigned, onSwitch, isLocked }: Props) => (
  <View style={styles.group}>
    <MissingItems group={group} />
    <Shadowed style={styles.card}>
      <Line
        isHead
        title={group.name}
        subtitle={ruleText(group)}
        item={group}
        isLocked={isLocked}
        onSwitch={onSwitch}
      />
      {group.addon_items
        .filter((item) => includesAddOn(assigned, item))
        .map((item) => (
          <View key={item.id} style={[styles.item, !isOn(group.is_available) && styles.veiled]}>
            <Line
              title={item.name}
              subtitle={stockText(item)}
              item={item}
              isLocked={isLocked}
              onSwitch={(on) => onSwitch(on, item)}
            />
          </View>
        ))}
    </Shadowed>
  </View>
);

type LineProps = {
  title: string;
  subtitle: string;
  isHead?: boolean;
  item: Pick<GrabFoodAddOnItemRecord, 'is_available'>;
  isLocked: boolean;
  onSwitch: (on: boolean) => void;
};

const Line = ({ title, subtitle, isHead, item, isLocked, onSwitch }: LineProps) => (
  <View style={styles.line}>
    <View style={styles.texts}>
      <Text style={isHead ? TextStyles.bold1 : TextStyles.semiBold}>{title}</Text>
      <Text style={TextStyles.regularSmallGreyDark}>{subtitle}</Text>
    </View>
    <OffMark {...item} />
    <SwitchLabel aria-label={title} value={isOn(item.is_available)} disabled={isLocked} onSwitch={onSwitch} />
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
