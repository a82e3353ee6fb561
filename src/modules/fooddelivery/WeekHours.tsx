import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodStagedDay } from '@/actions/ServiceFacade';
import { CheckBox, Icon, Row } from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService } from '@/services/NavigationService';
import { BLUE_LIGHT, GRAY3, GRAY5, GRAY_TEXT, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { copyObject } from '@/utils';
import { dayName, WEEK, type Slot } from './stagedDay';

type Props = {
  /** The open days; all others show as closed. */
  days: readonly GrabFoodStagedDay[];
  /** Opens or closes a day; what a save refuses stays as it was. */
  onToggle: (day: number) => unknown;
  /** Gets an open day with the hours that its editor gave it. */
  onSet: (day: GrabFoodStagedDay) => unknown;
  isLocked?: boolean;
};

/** The days of a week on which the store is open at the partner, with their hours. */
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
          <DayCheck name={dayName(id)} isOpen={!!day} isLocked={isLocked} onToggle={() => onToggle(id)} />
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

type CheckProps = { name: string; isOpen: boolean; isLocked: boolean; onToggle: () => unknown };

function DayCheck({ name, isOpen, isLocked, onToggle }: CheckProps) {
  // The box flips at once; drawn anew after the answer, it shows what holds.
  const [answered, setAnswered] = useState(0);
  return (
    <CheckBox
      key={answered}
      aria-label={name}
      value={isOpen}
      disabled={isLocked}
      container={styles.box}
      onChange={async () => {
        await onToggle();
        setAnswered((count) => count + 1);
      }}
    />
  );
}

/** From the first opening to the last closing. */
function Hours({ slots }: { slots?: readonly Slot[] }) {
  const first = slots?.[0];
  if (!slots || !first) {
    return (
      <Text style={[TextStyles.semiBold, styles.hours, styles.closed]}>{language.modGlobal.closed}</Text>
    );
  }
  return (
    <Text style={[TextStyles.semiBold, styles.hours]}>
      {first.start_time} {slots.length > 1 ? <Text style={TextStyles.boldBlue}>•••</Text> : '-'}{' '}
      {slots.at(-1)?.end_time}
    </Text>
  );
}

const styles = StyleSheet.create({
  day: { flexDirection: 'row', alignItems: 'center', gap: SPACE.m },
  row: { flex: 1, minWidth: 0 },
  box: { marginBottom: 10 },
  icon: { width: 20 },
  hours: {
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    overflow: 'hidden',
    color: PRIMARY_COLOR,
    backgroundColor: BLUE_LIGHT,
  },
  closed: { color: GRAY_TEXT, backgroundColor: GRAY3 },
});
