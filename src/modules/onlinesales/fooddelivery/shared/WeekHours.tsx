import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodStagedDay } from '@/actions/ServiceFacade';
import { CheckBox, HoursBadge, Icon, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { GRAY3, GRAY5, SPACE, TextStyles } from '@/theme';
import { copyObject } from '@/utils';
import { dayName, WEEK, type Slot } from './stagedDay';

type Props = {
  /** The open days; all others show as closed. */
  days: readonly GrabFoodStagedDay[];
  /** Opens or closes a day; nothing changes if the save fails. */
  onToggle: (day: number) => unknown;
  /** Called with the day's edited hours. */
  onSet: (day: GrabFoodStagedDay) => unknown;
  isLocked?: boolean;
};

export const WeekHours = ({ days, onToggle, onSet, isLocked = false }: Props) => (
  <View>
    {WEEK.map((id) => {
      const day = days.find(({ day_id }) => day_id === id);
      const edit = () =>
        day &&
        NavigationService.navigate('FOOD_DELIVERY_NAVIGATOR', {
          screen: 'GRAB_FOOD_PERIOD_SCREEN',
          params: { title: dayName(id), stagingDay: copyObject(day), onSet },
        });
      return (
        <View key={id} style={styles.day}>
          <CheckBox
            isControlled
            aria-label={dayName(id)}
            value={!!day}
            disabled={isLocked}
            container={styles.box}
            onChange={() => onToggle(id)}
          />
          <View style={styles.row}>
            <Row
              title={dayName(id)}
              onPress={day && !isLocked ? edit : undefined}
              right={
                <>
                  <Hours slots={day?.day_ids} />
                  {!isLocked && (
                    <Icon name="chevron-right" color={day ? GRAY5 : GRAY3} container={styles.icon} />
                  )}
                </>
              }
            />
          </View>
        </View>
      );
    })}
  </View>
);

/** From the first opening time to the last closing time. */
function Hours({ slots }: { slots?: readonly Slot[] }) {
  const first = slots?.[0];
  if (!slots || !first) return <HoursBadge isOff>{language.modGlobal.closed}</HoursBadge>;
  return (
    <HoursBadge>
      {first.start_time} {slots.length > 1 ? <Text style={TextStyles.boldBlue}>•••</Text> : '-'}{' '}
      {slots.at(-1)?.end_time}
    </HoursBadge>
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  row: { flex: 1, minWidth: 0 },
  box: { marginBottom: 10 },
  icon: { width: 20 },
});
