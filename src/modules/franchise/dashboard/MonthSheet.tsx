/*
 * Lets the user browse years and pick one month, up to the current one. The year on display and
 * the picked month are separate states, so paging through years doesn't alter the pick. The caller
 * hears of the pick only when it is confirmed.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Icon, MainButton, Modal, SideButton, Touch } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY10, PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';
import { newDate } from '@/utils/dates';

/** `month` is zero-based. */
export type Month = { year: number; month: number };

/**
 * The position is the zero-based month, so the order must stay that of the calendar. Each name is
 * also a translation key, as is the name with `Short` added, which labels the grid.
 */
const NAMES = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const;

/**
 * Expects 0 to 11: `monthName(0)` is January. The `!` only quiets the type checker, so an index
 * out of range finds no text.
 */
export const monthName = (month: number) => language.modGlobal[NAMES[month]!];

type Props = { isVisible: boolean; value: Month; onClose: () => void; onPick: (month: Month) => void };

export function MonthSheet({ isVisible, value, onClose, onPick }: Props) {
  const [year, setYear] = useState(value.year);
  // Starts as the given value, so confirming without a tap returns that same month.
  const [picked, setPicked] = useState(value);
  const now = newDate();
  // Blocks the forward arrow from the current year on; `>=` also covers a value that already lies
  // in a later year. There is no limit going back.
  const isThisYear = year >= now.getFullYear();

  // Puts the display back to the year of `value`, so that a sheet which stays mounted doesn't
  // reopen on a year the user had merely browsed to.
  function cancel() {
    setYear(value.year);
    onClose();
  }

  return (
    <Modal isVisible={isVisible} onClose={cancel} backdropOpacity={0.4}>
      <View style={styles.body}>
        <View style={styles.years}>
          <Icon name="chevron-left" size={24} label="previous_period" onPress={() => setYear(year - 1)} />
          <Text style={TextStyles.semiBold2}>{year}</Text>
          <Icon
            name="chevron-right"
            size={24}
            disabled={isThisYear}
            color={isThisYear ? GRAY10 : undefined}
            label="next_period"
            onPress={() => setYear(year + 1)}
          />
        </View>
        <View style={styles.months}>
          {NAMES.map((name, month) => {
            // In May (4) of the current year, June (5) and later months are disabled and greyed
            // out, while May itself can be picked. In earlier years all twelve are open.
            const isLater = isThisYear && month > now.getMonth();
            // The year has to match too, or the same month would be highlighted in every year.
            const isPicked = year === picked.year && month === picked.month;
            return (
              <Touch
                key={name}
                disabled={isLater}
                aria-selected={isPicked}
                onPress={() => setPicked({ year, month })}
                style={[styles.month, isPicked && styles.picked]}
              >
                <Text
                  style={[TextStyles.semiBold, isLater && { color: GRAY10 }, isPicked && { color: WHITE }]}
                >
                  {language.modGlobal[`${name}Short`]}
                </Text>
              </Touch>
            );
          })}
        </View>
        <View style={styles.buttons}>
          <SideButton title={language.modGlobal.cancel} onPress={cancel} containerStyle={styles.button} />
          <MainButton
            title={language.modGlobal.okay}
            onPress={() => {
              // The user may have browsed on after picking. With March 2023 picked and 2024 on
              // display, this returns the display to 2023, in line with what `onPick` receives.
              setYear(picked.year);
              onPick(picked);
            }}
            containerStyle={styles.button}
          />
        </View>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  body: { padding: SPACE.l, gap: SPACE.m },
  years: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  months: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  month: {
    width: '30%',
    flexGrow: 1,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  picked: { backgroundColor: PRIMARY_COLOR },
  buttons: { flexDirection: 'row', gap: SPACE.m },
  button: { flex: 1, height: 44 },
});
