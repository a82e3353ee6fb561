/*
 * Renders an add-on group as a card: a warning when it holds too few items, a head with its rule
 * and menu, then a pressable row for each item. The component keeps no state; it draws the record
 * it is given and hands presses back through callbacks. Which callbacks are passed decides what a
 * user can do, so read-only and editing screens can share it.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodAddOnGroupRecord, GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { Icon, Shadowed, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, GRAY5, SPACE, TextStyles } from '@/theme';
import { MenuHead } from '../shared/MenuHead';
import { MissingItems, OffMark, ruleText } from './addOnLabels';

type Props = {
  group: GrabFoodAddOnGroupRecord;
  /** Undefined for read-only users. */
  onAdd?: () => void;
  /** Entries of the group's options menu. */
  actions?: { title: string; onPress: () => void }[];
  /**
   * Left undefined, item rows get no press handler and no chevron, so they read as plain text.
   */
  onItem?: (item: GrabFoodAddOnItemRecord) => void;
};

/**
 * An empty group shows the placeholder text, and also the warning if its maximum is above zero:
 * with a maximum of 1 and no items, one is missing. Group and item both carry is_available, so the
 * same badge serves the head and the rows.
 */
export const GroupCard = ({ group, onAdd, actions, onItem }: Props) => (
  <View style={styles.group}>
    <MissingItems group={group} />
    <Shadowed style={styles.card}>
      <MenuHead
        title={group.name}
        subtitle={ruleText(group)}
        mark={<OffMark {...group} />}
        actions={actions}
        onAdd={onAdd}
        addLabel="partnerListing.addToGroup"
      />
      {group.addon_items.length === 0 && (
        <Text style={[TextStyles.regularGrey, styles.none]}>{language.modMarketplace.noAddOn}</Text>
      )}
      {group.addon_items.map((item) => (
        <Touch
          key={item.id}
          pressedOpacity={0.7}
          onPress={onItem && (() => onItem(item))}
          style={styles.item}
        >
          <View style={styles.texts}>
            <Text style={TextStyles.semiBold}>{item.name}</Text>
            <Text style={TextStyles.regularSmallGreyDark}>{item.falias_price}</Text>
          </View>
          <OffMark {...item} />
          {onItem && <Icon name="chevron-right" color={GRAY5} container={styles.chevron} />}
        </Touch>
      ))}
    </Shadowed>
  </View>
);

/**
 * The placeholder and the item rows each draw their own top border, so a line separates the head
 * from whatever follows it.
 */
const styles = StyleSheet.create({
  group: { gap: SPACE.s },
  card: { borderRadius: 10, paddingHorizontal: SPACE.l, paddingVertical: SPACE.xs },
  texts: { flex: 1, gap: 2 },
  none: { paddingVertical: SPACE.m, borderTopWidth: 1, borderTopColor: GRAY1 },
  item: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    borderTopWidth: 1,
    borderTopColor: GRAY1,
  },
  chevron: { width: 20 },
});
