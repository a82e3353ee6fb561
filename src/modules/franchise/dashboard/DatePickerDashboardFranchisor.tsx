/*
 * Offers a choice between ready-made periods and a whole calendar month, and reports the result as
 * a `DashboardPeriod`. Choices are held as a draft in local state and reach the caller only
 * through the Default or Apply button. A preset and a month exclude each other: `chosen` decides
 * which of them counts, and picking a month clears it. The month itself is picked in a second
 * sheet rendered inside this modal.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { DashboardPeriod } from '@/actions/ServiceFacade';
import { Icon, MainButton, Modal, SideButton, Touch, useToday } from '@/components/SharedComponents';
import { language, textOf } from '@/languages';
import { BLUE_LIGHT, GRAY10, GRAY_DARK, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { newDate } from '@/utils/dates';
import { MonthSheet, monthName, type Month } from './MonthSheet';
import { monthPeriod, READY, presetPeriodOf } from './period';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  period: DashboardPeriod;
  /**
   * Called only from the two buttons. Closing with the cross or through the modal calls `onClose`
   * alone, so the period in use stays as it was.
   */
  onApply: (period: DashboardPeriod) => void;
};

export function DatePickerDashboardFranchisor({ isVisible, onClose, period, onApply }: Props) {
  // Presets are relative to this day, so their dates are computed when a button is pressed and not
  // when the option is tapped.
  const today = useToday();
  const start = newDate(period.dateStart);
  // While this is truthy a preset is selected and `month` is ignored. The state takes its first
  // value from `period` on mount; a later change of the prop doesn't move the selection.
  const [chosen, setChosen] = useState(period.dateId);
  // Starts at the month in which the current period begins, even if that period is a preset.
  // `getMonth` is zero-based, as `Month` requires: a start in March gives 2.
  const [month, setMonth] = useState<Month>({ year: start.getFullYear(), month: start.getMonth() });
  const [isPicking, setPicking] = useState(false);

  // Both buttons end here. The modal is told to close first, then the caller gets the new period.
  // Default always passes preset 1, whatever is selected, while Apply passes the chosen preset or
  // else the picked month.
  function apply(next: DashboardPeriod) {
    onClose();
    onApply(next);
  }

  return (
    <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
      <View style={styles.head}>
        <Text role="heading" numberOfLines={1} style={[TextStyles.semiBold2, styles.grows]}>
          {language.modGlobal.period}
        </Text>
        <Icon name="x" size={24} label="cancel" onPress={onClose} />
      </View>
      <View style={styles.body}>
        <View style={styles.options}>
          {READY.map(({ id, title }) => (
            <Touch
              key={id}
              aria-selected={id === chosen}
              onPress={() => setChosen(id)}
              style={[styles.option, id === chosen && styles.chosen]}
            >
              <Text style={[TextStyles.semiBold, id === chosen && { color: PRIMARY_COLOR }]}>
                {textOf(title)}
              </Text>
            </Touch>
          ))}
        </View>
        <Text style={TextStyles.semiBold}>{language.modGlobal.choosePeriod}</Text>
        <Touch onPress={() => setPicking(true)} style={styles.field}>
          <Icon name="calendar" size={20} color={GRAY_DARK} container={styles.icon} />
          <Text style={chosen ? TextStyles.regularGrey : TextStyles.semiBold}>
            {chosen ? language.modFranchise.pickAMonth : `${monthName(month.month)} - ${month.year}`}
          </Text>
        </Touch>
        <View style={styles.buttons}>
          <SideButton
            title={language.modGlobal.default}
            onPress={() => apply(presetPeriodOf(1, today))}
            containerStyle={styles.button}
          />
          <MainButton
            title={language.modGlobal.apply}
            onPress={() =>
              apply(chosen ? presetPeriodOf(chosen, today) : monthPeriod(month.year, month.month))
            }
            containerStyle={styles.button}
          />
        </View>
      </View>
      <MonthSheet
        isVisible={isPicking}
        value={month}
        onClose={() => setPicking(false)}
        onPick={(picked) => {
          // This closes only the month sheet. The period modal stays open, and nothing is applied
          // until the user presses Apply.
          setPicking(false);
          setMonth(picked);
          // Without this the old preset would stay highlighted and win over the picked month on
          // Apply.
          setChosen('');
        }}
      />
    </Modal>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: SPACE.s, paddingLeft: SPACE.l },
  grows: { flex: 1 },
  body: { padding: SPACE.l, paddingTop: 0, gap: SPACE.m },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  option: {
    width: '47%',
    flexGrow: 1,
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: SPACE.m,
    borderRadius: 8,
  },
  chosen: { backgroundColor: BLUE_LIGHT },
  field: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.m,
    borderWidth: 1,
    borderColor: GRAY10,
    borderRadius: 8,
  },
  icon: { width: 24, height: 24 },
  buttons: { flexDirection: 'row', gap: SPACE.m, marginTop: SPACE.s },
  button: { flex: 1, height: 44 },
});
