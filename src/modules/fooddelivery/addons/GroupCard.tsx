/*
 * Draws one add-on group as a card: a head with name and rule, an optional menu of actions, and
 * the items or a text that there are none. The card keeps no state; the props decide which
 * controls exist, and presses go back through the callbacks. Action titles serve as keys, so they
 * must differ within a menu.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodAddOnGroupRecord, GrabFoodAddOnItemRecord } from '@/actions/ServiceFacade';
import { Icon, Shadowed, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, GRAY5, GREEN1, SPACE, TextStyles, WHITE1 } from '@/theme';
import { MissingItems, OffMark, ruleText } from './addOnLooks';

type Props = {
  /**
   * addon_items has to be an array, if only an empty one, as its length is read unchecked. Item
   * ids are keys and must be unique in the group.
   */
  group: GrabFoodAddOnGroupRecord;
  /** Absent for those who may only look. */
  onAdd?: () => void;
  /**
   * Without it the menu icon is missing. A press only reports: the menu shows for as long as
   * actions is passed, so opening and closing it is up to the caller.
   */
  onMenu?: () => void;
  /** What can be done with the group, while its menu is open. */
  actions?: { title: string; onPress: () => void }[];
  /**
   * Gets the record of the pressed item. Without it the rows have neither a press handler nor a
   * chevron.
   */
  onItem?: (item: GrabFoodAddOnItemRecord) => void;
};

/** A group of add-ons at the partner with its items. */
export const GroupCard = ({ group, onAdd, onMenu, actions, onItem }: Props) => (
  <View style={styles.group}>
    <MissingItems group={group} />
    <Shadowed style={styles.card}>
      <View style={styles.head}>
        {onMenu && <Icon name="more-vertical" label="more" onPress={onMenu} container={styles.more} />}
        <View style={styles.texts}>
          <Text role="heading" style={TextStyles.bold1}>
            {group.name}
          </Text>
          <Text style={TextStyles.regularSmallGreyDark}>{ruleText(group)}</Text>
        </View>
        <OffMark {...group} />
        {onAdd && (
          <Icon name="plus" size={24} color={GREEN1} label="partnerListing.addToGroup" onPress={onAdd} />
        )}
      </View>
      {actions && (
        <View role="menu" style={styles.menu}>
          {actions.map(({ title, onPress }) => (
            <Touch key={title} role="menuitem" onPress={onPress} style={styles.action}>
              <Text style={TextStyles.semiBold}>{title}</Text>
            </Touch>
          ))}
        </View>
      )}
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
 * The texts style serves the head and the item rows alike: it takes the free width and so pushes
 * marks and icons to the far edge. The negative margin of more shifts its icon into the padding of
 * the card.
 */
const styles = StyleSheet.create({
  group: { gap: SPACE.s },
  card: { borderRadius: 10, paddingHorizontal: SPACE.l, paddingVertical: SPACE.xs },
  head: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: SPACE.s },
  more: { width: 28, marginLeft: -SPACE.s },
  texts: { flex: 1, gap: 2 },
  menu: { borderRadius: 8, backgroundColor: WHITE1, marginBottom: SPACE.s },
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: SPACE.l },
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
