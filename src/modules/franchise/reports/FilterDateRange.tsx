/*
 * Shows the chosen period between two arrows, with a dialog behind the text for other periods. It
 * keeps no range of its own: arrows and dialog both report through `onChange`, and the parent
 * passes the new range back in.
 */
import { StyleSheet, Text } from 'react-native';
import {
  canMovePeriod,
  Icon,
  movePeriod,
  periodText,
  Shadowed,
  THIS_MONTH,
  Touch,
  useLazyDialog,
  useToday,
  type DateRangeValue,
  type PeriodChoice,
} from '@/components/SharedComponents';
import { TextStyles } from '@/theme';
import { PeriodDialog } from './PeriodDialog';

type Props = {
  range: DateRangeValue;
  /** Index of the preset that `range` is, if it is one. */
  filter?: number;
  /**
   * `choice` is what to remember: a preset's index or, for a custom period, the range itself.
   */
  onChange: (range: DateRangeValue, choice: PeriodChoice) => void;
};

/** Unlike the kit's `InputDateRange`, its arrows move by calendar months whatever the range is. */
export function FilterDateRange({ range, filter, onChange }: Props) {
  const today = useToday();
  const dialog = useLazyDialog();

  function move(way: 1 | -1) {
    // Counts from the start date only, so the end of a longer range has no influence on the next
    // period.
    const next = movePeriod(range.startDate, THIS_MONTH, way, today);
    // The moved range isn't a preset, so it serves as its own choice.
    onChange(next, next);
  }

  const arrow = (way: 1 | -1) => (
    <Icon
      name={way === 1 ? 'chevron-right' : 'chevron-left'}
      size={20}
      label={way === 1 ? 'next_period' : 'previous_period'}
      disabled={!canMovePeriod(range, THIS_MONTH, way, { today })}
      onPress={() => move(way)}
    />
  );

  // A new `dialog.number` remounts the dialog, which makes its draft start again from what is
  // applied. `??` keeps preset index 0, which `||` would replace with the range.
  return (
    <Shadowed style={styles.card}>
      {arrow(-1)}
      <Touch onPress={dialog.open} style={styles.text}>
        <Text numberOfLines={2} style={TextStyles.semiBold}>
          {periodText(range)}
        </Text>
      </Touch>
      {arrow(1)}
      <PeriodDialog
        key={dialog.number}
        isVisible={dialog.isOpen}
        onClose={dialog.close}
        applied={filter ?? range}
        onApply={onChange}
      />
    </Shadowed>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderRadius: 10 },
  text: { flex: 1, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
