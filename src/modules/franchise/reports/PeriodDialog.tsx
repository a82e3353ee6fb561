/*
 * Lets the user pick this month, last month or two dates of their own. Picks are held in `choice`
 * and reach the parent only when a button applies them; closing drops them. A choice is either a
 * preset's index or a range, and `datesOf` turns both into dates.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import {
  Icon,
  InputDate,
  MainButton,
  Modal,
  periodOf,
  SideButton,
  SwitchBar,
  THIS_MONTH,
  useToday,
  withDay,
  type DateRangeValue,
  type PeriodChoice,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  applied: PeriodChoice;
  onApply: (range: DateRangeValue, choice: PeriodChoice) => void;
};

export function PeriodDialog({ isVisible, onClose, applied, onApply }: Props) {
  const today = useToday();
  // `applied` is read on mount only, so the parent has to remount the dialog to show a newer
  // value.
  const [choice, setChoice] = useState(applied);
  // The `!` promises that each choice resolves to a range; the start and end dates are read from
  // it without a check.
  const datesOf = (chosen: PeriodChoice) => periodOf(chosen, today)!;
  const range = datesOf(choice);

  // Hands over the dates and the choice behind them, so the parent can tell a preset from a custom
  // range. The default button applies `THIS_MONTH` and ignores the draft.
  function apply(next: PeriodChoice) {
    onClose();
    onApply(datesOf(next), next);
  }

  // The bar's index is an offset from `THIS_MONTH`: 1 gives last month. Changes not made by the
  // user are skipped, or they could replace a custom range. Editing one date starts from the range
  // on display, so a preset becomes a custom range that keeps its other date.
  return (
    <Modal isVisible={isVisible} onClose={onClose} style={styles.dialog}>
      <View style={styles.row}>
        <Text role="heading" style={[TextStyles.semiBold2, styles.grows]}>
          {language.modGlobal.period}
        </Text>
        <Icon name="x" size={20} label="cancel" onPress={onClose} />
      </View>
      <SwitchBar
        bars={[language.thisMonth, language.lastMonth]}
        index={datesOf(applied).startDate === datesOf(THIS_MONTH + 1).startDate ? 1 : 0}
        onChange={(index, byUser) => byUser && setChoice(THIS_MONTH + index)}
      />
      <View style={styles.row}>
        {(['startDate', 'endDate'] as const).map((end) => (
          <InputDate
            key={end}
            title={end === 'startDate' ? language.from : language.to}
            value={range[end]}
            formatText="dd/MM/yyyy"
            onChange={(date) => setChoice(withDay(range, end, date))}
            container={styles.grows}
          />
        ))}
      </View>
      <View style={styles.row}>
        <SideButton
          title={language.default}
          onPress={() => apply(THIS_MONTH)}
          containerStyle={styles.button}
        />
        <MainButton title={language.apply} onPress={() => apply(choice)} containerStyle={styles.button} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  dialog: { gap: SPACE.l, padding: SPACE.l, paddingTop: SPACE.s },
  row: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  grows: { flex: 1 },
  button: { flex: 1, height: 44 },
});
