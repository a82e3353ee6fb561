/*
 * Lets the user pick a sort column and a status, and hands the choice to the list when it is
 * applied. Presses on the tiles only change local state; `apply` turns that state and the caller's
 * `more` into one value, while `reset` clears the state and reports null. Dismissing the sheet
 * reports `false` and doesn't undo choices that were made but not applied. The caller holds the
 * visibility, so it should hide the sheet on every `onClose`, whatever the arguments.
 */
import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { BLACK, BLUE_LIGHT, PRIMARY_COLOR, SPACE, TextStyles, WHITE1 } from '@/theme';
import { SideButton } from '../buttons/Button';
import { FootButton, FootSideButton } from '../buttons/FootButton';
import { Touch } from '../buttons/Touch';
import { Modal } from '../overlays/Modal';
import { Icon } from '../media/Icon';
import { toggleSort, type SortOption, type SortType } from './sorting';

/**
 * A field that was not chosen is left out altogether, not set to undefined or an empty string.
 */
export type FilterValue = { sortType?: SortType; status?: string };

export type FilterSheetProps<More extends object> = {
  isVisible?: boolean;
  /** `applied` is false when the sheet was only dismissed; a reset applies null. */
  onClose?: (applied: boolean, value?: (FilterValue & More) | null) => void;
  /**
   * Without options, the sort section is not shown; the same goes for `statuses`.
   */
  sort?: readonly SortOption[];
  /** The column that the list is sorted by until another is chosen. */
  usualSort?: string;
  /** An option with an empty value means all. */
  statuses?: readonly SortOption[];
  statusTitle?: string;
  /** Extra filter fields; the caller holds their state. */
  children?: ReactNode;
  /** The extra fields' values, merged into the applied value. */
  more?: More;
  /** Should clear the extra fields. */
  onReset?: () => void;
  /** A button at the top, for a list action that is not a filter. */
  topButton?: { title: string; icon: string; onPress: () => void };
};

/** The sort and filter sheet of a list. It stays mounted, so it reopens with the last choices. */
export function FilterSheet<More extends object = object>(props: FilterSheetProps<More>) {
  const { isVisible = false, onClose, sort = [], statuses = [], topButton } = props;
  // Undefined until a column is pressed; meanwhile `usualSort` is marked as chosen, with its arrow
  // up.
  const [sortType, setSortType] = useState<SortType>();
  // Undefined and an empty string both mean all: the tile with the empty value is marked for
  // either, and `apply` drops both.
  const [status, setStatus] = useState<string>();

  // The extra fields are cleared before the sheet reports. Null lets the caller tell a reset from
  // an apply without any choice, which passes an empty object unless `more` has fields.
  function reset() {
    setSortType(undefined);
    setStatus(undefined);
    props.onReset?.();
    onClose?.(true, null);
  }

  // With a sort chosen, the "all" status and `more` of `{ city: 3 }`, the value is `{ sortType,
  // city: 3 }`. `more` is spread last, so it wins if it has a field of the same name; spreading an
  // undefined `more` adds nothing.
  const apply = () =>
    onClose?.(true, { ...(sortType && { sortType }), ...(status && { status }), ...(props.more as More) });

  return (
    <Modal place="bottom" isVisible={isVisible} onClose={() => onClose?.(false)} backdropOpacity={0.4}>
      <ScrollView
        style={styles.body}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
      >
        {topButton && (
          <SideButton
            title={topButton.title}
            iconBefore={{ name: topButton.icon, color: BLACK }}
            textStyle={TextStyles.semiBold}
            onPress={() => {
              // The sheet is closed before the action starts, and as not applied, because the
              // button chooses no filter.
              onClose?.(false);
              topButton.onPress();
            }}
          />
        )}
        {statuses.length > 0 && (
          <Section title={props.statusTitle ?? language.status}>
            <Tiles options={statuses} chosen={status ?? ''} onPress={setStatus} />
          </Section>
        )}
        {props.children && (
          <Section title={language.filter}>
            <View style={styles.fields}>{props.children}</View>
          </Section>
        )}
        {sort.length > 0 && (
          <Section title={language.sort}>
            <Tiles
              options={sort}
              chosen={sortType?.sort_column ?? props.usualSort}
              arrow={sortType?.sort_type === 'asc' ? 'arrow-down' : 'arrow-up'}
              onPress={(column) => setSortType((current) => toggleSort(current, column))}
            />
          </Section>
        )}
      </ScrollView>
      <View style={styles.buttons}>
        <FootSideButton title={language.reset} onPress={reset} />
        <FootButton title={language.apply} onPress={apply} />
      </View>
    </Modal>
  );
}

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text role="heading" style={TextStyles.semiBold1}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Values serve as React keys and as the argument of `onPress`, so they must be unique within
 * `options`.
 */
type TilesProps = {
  options: readonly SortOption[];
  /**
   * If this is undefined or matches no option, no tile is marked.
   */
  chosen?: string;
  /** The selected tile's arrow icon; the others point up. */
  arrow?: string;
  onPress: (value: string) => void;
};

/**
 * Keeps no state: the marked tile follows from `chosen` alone. Icons are drawn only if `arrow` is
 * given, which is why sort tiles have them and status tiles don't.
 */
function Tiles({ options, chosen, arrow, onPress }: TilesProps) {
  return (
    <View style={styles.tiles}>
      {options.map(({ value, name }) => {
        // Compares the values strictly, so an empty string marks the "all" tile and undefined
        // doesn't.
        const isChosen = value === chosen;
        const color = isChosen ? PRIMARY_COLOR : BLACK;
        return (
          <Touch
            key={value}
            aria-selected={isChosen}
            onPress={() => onPress(value)}
            style={[styles.tile, isChosen && styles.chosen]}
          >
            <Text style={[TextStyles.semiBold, styles.name, { color }]}>{name}</Text>
            {arrow && (
              <Icon name={isChosen ? arrow : 'arrow-up'} size={22} color={color} container={styles.arrow} />
            )}
          </Touch>
        );
      })}
    </View>
  );
}

/**
 * `body` shrinks and scrolls when the content is too tall, so the buttons below it stay visible.
 * `tile` grows from a minimum of 72, so the tiles fill each row and wrap when no more fit.
 */
const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  content: { padding: SPACE.l, paddingTop: SPACE.s, gap: SPACE.l },
  section: { gap: SPACE.s },
  fields: { gap: SPACE.m },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: SPACE.s },
  tile: {
    flexGrow: 1,
    minWidth: 72,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    gap: SPACE.xs,
    padding: SPACE.s,
    borderRadius: 10,
    backgroundColor: WHITE1,
  },
  chosen: { backgroundColor: BLUE_LIGHT },
  name: { textAlign: 'center' },
  arrow: { width: 24, height: 24 },
  buttons: { flexDirection: 'row', gap: SPACE.m, paddingHorizontal: SPACE.l, paddingBottom: SPACE.m },
});
