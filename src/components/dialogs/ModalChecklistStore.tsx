/*
 * Shows the chosen stores in a compact field and opens a sheet in which they can be ticked. The
 * selection belongs to the caller: the field and the sheet both read `value` and report the whole
 * new selection through `onChange`. Each press therefore takes effect at once, and closing the
 * sheet neither confirms nor undoes anything. The field itself has room for the first store and a
 * count of the others.
 */
import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { language } from '@/languages';
import type { StoreRecord } from '@/state/records';
import { GRAY10, GRAY3, SPACE, TextStyles, WHITE } from '@/theme';
import { keyExtractor, sameId } from '@/utils/values';
import { Touch } from '../buttons/Touch';
import { useStores } from '../hooks/useStores';
import { CheckBox } from '../inputs/CheckBox';
import { Page } from '../layout/Page';
import { Icon } from '../media/Icon';
import { ListSheet } from './ListSheet';

type Choice = {
  /** From `useTargetStores`. */
  stores: readonly StoreRecord[];
  /**
   * The order matters to the field, which names the first one; newly ticked stores are added at
   * the end.
   */
  value: readonly StoreRecord[];
  /**
   * Receives a new array each time; `value` is not changed in place.
   */
  onChange: (stores: StoreRecord[]) => void;
};

type Props = Choice & {
  container?: StyleProp<ViewStyle>;
  /** The text for an empty selection; "all stores" by default. */
  none?: string;
  /** Hides the field's title. */
  isUntitled?: boolean;
};

/** The field for choosing the stores that a save applies to. */
export function ModalChecklistStore({ container, none = language.allStore, isUntitled, ...choice }: Props) {
  const { stores, value: chosen, onChange } = choice;
  const [isOpen, setOpen] = useState(false);

  // With A, B and C chosen, the field shows A and "+2". The cross on A passes on `more`, so it
  // then shows B and "+1".
  const [first, ...more] = chosen;

  return (
    <View style={container}>
      {!isUntitled && <Text style={[TextStyles.smallSemiBold, styles.title]}>{language.saveIn}</Text>}
      <View style={styles.box}>
        <Touch
          aria-label={`${isUntitled ? language.selectStore : language.saveIn} ${chosen.map(({ name }) => name).join(', ') || none}`}
          onPress={() => setOpen(true)}
          hitSlop={1}
          style={StyleSheet.absoluteFill}
        />
        {first ? (
          <View style={[styles.tag, styles.first]}>
            <View style={[styles.name, styles.untouched]}>
              <Text numberOfLines={1} style={TextStyles.smallSemiBold}>
                {first.name}
              </Text>
            </View>
            {/* Without the list, nobody knows which stores "all" are. */}
            {stores.length > 0 && (
              <Touch
                aria-label={`${language.delete} ${first.name}`}
                hitSlop={8}
                onPress={() => onChange(more)}
              >
                <Icon name="x" size={12} container={styles.cross} />
              </Touch>
            )}
          </View>
        ) : (
          <View style={[styles.all, styles.untouched]}>
            <Text style={TextStyles.semiBold}>{none}</Text>
          </View>
        )}
        {more.length > 0 && (
          <View style={[styles.tag, styles.untouched]}>
            <Text style={TextStyles.smallSemiBold}>+{more.length}</Text>
          </View>
        )}
        <View style={styles.caret}>
          <Icon name="chevron-down" />
        </View>
      </View>
      <ListSheet isVisible={isOpen} onClose={() => setOpen(false)} title={language.selectStore}>
        <Stores {...choice} />
      </ListSheet>
    </View>
  );
}

/**
 * A separate component, so that `useStores` is called by the sheet's content and not by the field.
 */
function Stores({ stores, value: chosen, onChange }: Choice) {
  // Used only to tell whether the stores are ready, and for what `Page` shows until then; the rows
  // come from the `stores` prop.
  const record = useStores();
  if (record.phase !== 'ready') return <Page record={record} />;

  // Stores are matched by id, not by object, so a chosen record still counts when the list holds
  // another object for the same store.
  const isChosen = ({ store_id }: StoreRecord) => chosen.some((one) => sameId(one.store_id, store_id));
  const without = ({ store_id }: StoreRecord) => chosen.filter((one) => !sameId(one.store_id, store_id));
  // Comparing the lengths is enough as long as `value` has no duplicates and nothing that is
  // missing from `stores`. With 2 of 3 chosen, the "all" row picks all 3; with 3 of 3 it empties
  // the selection.
  const hasAll = chosen.length === stores.length;
  // `extraData` is needed because a tick changes `chosen` but not `data`; without it the list
  // could keep showing old ticks.
  return (
    <FlashList
      data={stores}
      extraData={chosen}
      keyExtractor={keyExtractor}
      contentContainerStyle={styles.list}
      ListHeaderComponent={
        <Store name={language.all} isTicked={hasAll} onPress={() => onChange(hasAll ? [] : [...stores])} />
      }
      renderItem={({ item }) => (
        <Store
          name={item.name}
          isTicked={isChosen(item)}
          onPress={() => onChange(isChosen(item) ? without(item) : [...chosen, item])}
        />
      )}
    />
  );
}

/**
 * The whole row is the checkbox. The inner `CheckBox` only draws the tick: it is hidden from
 * screen readers and lets presses through, so there is one control and one handler.
 */
const Store = ({ name, isTicked, onPress }: { name: string; isTicked: boolean; onPress: () => void }) => (
  <Touch role="checkbox" aria-checked={isTicked} onPress={onPress} style={styles.choice}>
    <Text numberOfLines={1} style={[TextStyles.semiBold, styles.choiceName]}>
      {name}
    </Text>
    <View aria-hidden style={styles.untouched}>
      <CheckBox value={isTicked} />
    </View>
  </Touch>
);

/**
 * The `Touch` that opens the sheet fills the box beneath the other content, so that content must
 * let presses through. Hence `untouched` and `caret` take none, and `first` is `box-none`, which
 * leaves just its cross pressable. A new element in the box needs the same care, or it will block
 * opening.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 6 },
  box: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    paddingLeft: SPACE.s,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: GRAY10,
    backgroundColor: WHITE,
  },
  tag: {
    minHeight: 28,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.xs,
    paddingHorizontal: SPACE.s,
    borderRadius: 14,
    backgroundColor: GRAY3,
  },
  first: { flexShrink: 1, paddingRight: 0, pointerEvents: 'box-none' },
  name: { flexShrink: 1 },
  cross: { width: 28, height: 28, pointerEvents: 'none' },
  all: { paddingLeft: SPACE.xs },
  caret: { marginLeft: 'auto', pointerEvents: 'none' },
  list: { padding: SPACE.l, paddingTop: SPACE.s },
  choice: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.m,
    borderBottomWidth: 1,
    borderColor: GRAY3,
  },
  choiceName: { flex: 1 },
  untouched: { pointerEvents: 'none' },
});
