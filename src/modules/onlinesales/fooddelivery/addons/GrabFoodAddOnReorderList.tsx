import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import {
  POST_GRAB_FOOD_ADD_ON_ITEM_SORT_ACTION,
  POST_GRAB_FOOD_ADD_ON_SORT_ACTION,
  type GrabFoodAddOnGroupRecord,
} from '@/actions/ServiceFacade';
import { IMG_NO_ADDON } from '@/assets/empty';
import {
  DragHandle,
  Page,
  EmptyOrError,
  Row,
  SaveButton,
  SideButton,
  SortableList,
  SortableScroll,
  useSingleFlight,
  useScreen,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { pinStore } from '@/services/pinStore';
import type { Id } from '@/state/records';
import { SPACE, TextStyles, WHITE } from '@/theme';
import { ruleText, stockText } from './addOnLabels';
import { useAddOnGroups } from './useAddOnGroups';

type Group = GrabFoodAddOnGroupRecord;

/** The user's order of the rows, and which parts of it are unsaved. */
type Order = { of?: Group[]; groups: Group[]; isMoved: boolean; movedItems: Id[] };

const dragged = (groups?: Group[]): Order => ({
  of: groups,
  groups: groups ?? [],
  isMoved: false,
  movedItems: [],
});

export function GrabFoodAddOnReorderList() {
  const record = useAddOnGroups();
  const [order, setOrder] = useState(() => dragged(record.data));
  if (order.of !== record.data) setOrder(dragged(record.data));
  const [isOfItems, setOfItems] = useState(false);
  const { sideMargin } = useScreen();
  const { bottom } = useSafeAreaInsets();
  const { groups, isMoved, movedItems } = order;
  const { modMarketplace, partnerListing } = language;

  const moveGroups = (places: number[]) =>
    setOrder({ ...order, groups: places.map((place) => groups[place]!), isMoved: true });

  const moveItems = (moved: Group, places: number[]) => {
    const addon_items = places.map((place) => moved.addon_items[place]!);
    setOrder({
      ...order,
      groups: groups.map((group) => (group === moved ? { ...group, addon_items } : group)),
      movedItems: movedItems.includes(moved.id) ? movedItems : [...movedItems, moved.id],
    });
  };

  const [save, isSaving] = useSingleFlight(async () => {
    const inStore = pinStore();
    if (isMoved) {
      // The top group has the highest sort number.
      const sorted_ids = groups.map(({ id }) => id).toReversed();
      const { status } = await POST_GRAB_FOOD_ADD_ON_SORT_ACTION({ sorted_ids });
      if (!status) return;
      setOrder((before) => ({ ...before, isMoved: false }));
    }
    if (movedItems.length) {
      const sorted_ids = movedItems.flatMap((id) =>
        (groups.find((group) => group.id === id)?.addon_items ?? []).map((item) => item.id),
      );
      const { status } = await inStore(() => POST_GRAB_FOOD_ADD_ON_ITEM_SORT_ACTION({ sorted_ids }));
      if (!status) return;
      setOrder((before) => ({ ...before, movedItems: [] }));
    }
    await record.reload();
  });

  if (record.phase !== 'ready') return <Page record={record} />;
  if (groups.length === 0) {
    return (
      <Page record={record}>
        <EmptyOrError text={modMarketplace.uhNoAddon} picture={IMG_NO_ADDON} />
      </Page>
    );
  }
  const content = { padding: SPACE.l, paddingBottom: 88 + bottom, marginHorizontal: sideMargin };
  return (
    <View style={styles.page}>
      <Text style={[TextStyles.regularSmallGreyDark, styles.hint, { marginHorizontal: sideMargin }]}>
        {partnerListing.holdToMove}
      </Text>
      {isOfItems ? (
        <SortableScroll contentContainerStyle={[content, { gap: SPACE.l }]}>
          {groups
            .filter(({ addon_items }) => addon_items.length > 0)
            .map((group) => (
              <View key={group.id} style={styles.group}>
                <Text role="heading" style={TextStyles.bold1}>
                  {group.name}
                </Text>
                <Text style={TextStyles.regularSmallGreyDark}>{ruleText(group)}</Text>
                <SortableList
                  nested
                  data={group.addon_items}
                  onChangeOrder={(places) => moveItems(group, places)}
                  renderItem={({ item }) => (
                    <Row isSortable title={item.name} subtitle={stockText(item)} left={<DragHandle />} />
                  )}
                />
              </View>
            ))}
        </SortableScroll>
      ) : (
        <SortableList
          data={groups}
          contentContainerStyle={content}
          onChangeOrder={moveGroups}
          renderItem={({ item }) => (
            <Row isSortable title={item.name} subtitle={ruleText(item)} left={<DragHandle />} />
          )}
        />
      )}
      <View style={[styles.buttons, { bottom: SPACE.l + bottom, left: sideMargin, right: sideMargin }]}>
        <SideButton
          title={isOfItems ? modMarketplace.orderGroup : modMarketplace.orderItem}
          iconBefore={{ name: 'layers' }}
          onPress={() => setOfItems(!isOfItems)}
          style={styles.button}
        />
        {(isMoved || movedItems.length > 0) && (
          <View style={styles.save}>
            <SaveButton disabled={isSaving} onPress={save} style={styles.button} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  hint: { paddingTop: SPACE.m, paddingHorizontal: SPACE.l },
  group: { gap: 2 },
  buttons: {
    position: 'absolute',
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  button: { borderRadius: 20, paddingHorizontal: SPACE.l },
  save: { position: 'absolute', right: SPACE.l },
});
