import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodPeriodRecord, GrabFoodWindow } from '@/actions/ServiceFacade';
import { Icon, Touch } from '@/components/SharedComponents';
import type { Id } from '@/state/records';
import { BLUE_LIGHT, GRAY1, GRAY3, GRAY_TEXT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { sameId } from '@/utils';
import { openDays } from './openHours';

export const windowText = ({ fstart_time, fend_time }: GrabFoodWindow) => `${fstart_time} - ${fend_time}`;

type Props = {
  periods: readonly GrabFoodPeriodRecord[];
  /** `time_id`s, in the order of selection. */
  chosen: readonly Id[];
  onChange: (chosen: Id[]) => void;
  /** Slots that are in use elsewhere and can't be selected. */
  taken?: readonly Id[];
};

/** Selects among the store's opening hours, grouped by day. */
export function WindowPicker({ periods, chosen, onChange, taken = [] }: Props) {
  const has = (list: readonly Id[], id: Id) => list.some((one) => sameId(one, id));
  const toggle = (id: Id) =>
    onChange(has(chosen, id) ? chosen.filter((one) => !sameId(one, id)) : [...chosen, id]);
  return openDays(periods).map(({ day, fday, times }) => (
    <View key={day} style={styles.day}>
      <Text style={TextStyles.semiBold}>{fday}</Text>
      <View style={styles.chips}>
        {times?.map((window) => {
          const isTaken = has(taken, window.time_id);
          const isChosen = !isTaken && has(chosen, window.time_id);
          return (
            <Touch
              key={window.time_id}
              role="checkbox"
              aria-checked={isChosen}
              aria-label={`${fday} ${windowText(window)}`}
              disabled={isTaken}
              pressedOpacity={0.7}
              onPress={() => toggle(window.time_id)}
              style={[styles.chip, isChosen && styles.chosen, isTaken && styles.taken]}
            >
              <Icon
                name={isChosen ? 'check-square' : 'square'}
                color={isChosen ? PRIMARY_COLOR : GRAY_TEXT}
                container={styles.mark}
              />
              <Text style={isTaken ? TextStyles.semiBoldGrey : TextStyles.semiBold}>
                {windowText(window)}
              </Text>
            </Touch>
          );
        })}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  day: { gap: SPACE.s },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: SPACE.s },
  chip: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingHorizontal: SPACE.m,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: GRAY1,
  },
  mark: { width: 20, height: 20 },
  chosen: { borderColor: PRIMARY_COLOR, backgroundColor: BLUE_LIGHT },
  taken: { backgroundColor: GRAY3 },
});
