/*
 * Edits the open slots of one day in local state and hands the whole day back through onSet when
 * the form is saved. Each picked time must pass isPossible before it enters the slots, and a time
 * still unset holds back the save. Between two slots a break is shown, through which the later one
 * can be removed.
 */
import { Image } from 'expo-image';
import { Fragment, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IcTimeslash } from '@/assets/icons';
import { FormScreen, Icon, InputTime, Pair, SideButton, useParams } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK, PRIMARY_COLOR, SPACE, TextStyles, WHITE1 } from '@/theme';
import { hasUnset, isPossible, MOST_SLOTS, slotAfter, UNSET, type Slot } from '../stagedDay';
import { breakText } from './breakText';

/** The open hours of one day; the screen that opened it saves them. */
export function GrabFoodPeriod() {
  const { stagingDay, onSet } = useParams('FOOD_DELIVERY_NAVIGATOR', 'GRAB_FOOD_PERIOD_SCREEN');
  const [slots, setSlots] = useState(stagingDay.day_ids);
  const [refused, setRefused] = useState(0);
  const { modGlobal, modMarketplace } = language;
  // Built anew on each render, so the check and the save see the current slots while stagingDay
  // stays untouched.
  const day = { ...stagingDay, day_ids: slots };

  const field = (at: number, edge: keyof Slot) => (
    <InputTime
      // It shows what was picked in it; drawn anew, it shows the time that holds.
      key={`${edge} ${refused}`}
      title={edge === 'start_time' ? modGlobal.start : modGlobal.end}
      value={slots[at]?.[edge]}
      onChange={(time) => {
        // The slots stay as they are. Raising the count changes the keys, which mounts the fields
        // afresh; without it the refused time would remain on display.
        if (!isPossible(slots, at, edge, time)) return setRefused(refused + 1);
        setSlots(slots.map((slot, index) => (index === at ? { ...slot, [edge]: time } : slot)));
      }}
    />
  );

  return (
    <FormScreen
      check={() => (hasUnset(day) ? modMarketplace.timeNotSet : undefined)}
      onSave={async () => {
        // The result of onSet is not awaited: the form is told of success as soon as the day is
        // handed over.
        onSet(day);
        return { status: true };
      }}
    >
      {slots.map((slot, at) => {
        // Undefined for the first slot, which therefore has no break above it and no cross to
        // remove it. A day that comes with one slot or more thus keeps at least one, as the
        // slots.at(-1)! below requires.
        const before = slots[at - 1];
        return (
          <Fragment key={at}>
            {before && (
              <Break
                before={before}
                after={slot}
                onRemove={() => setSlots(slots.filter((_, index) => index !== at))}
              />
            )}
            <Pair>
              {field(at, 'start_time')}
              {field(at, 'end_time')}
            </Pair>
          </Fragment>
        );
      })}
      {slots.length < MOST_SLOTS && (
        <SideButton
          title={modMarketplace.addPeriod}
          iconBefore={{ name: 'plus', color: PRIMARY_COLOR }}
          textStyle={[TextStyles.semiBold, { color: PRIMARY_COLOR }]}
          onPress={() => setSlots([...slots, slotAfter(slots.at(-1)!)])}
        />
      )}
    </FormScreen>
  );
}

type BreakProps = { before: Slot; after: Slot; onRemove: () => void };

/** The time between two slots; its cross takes the later one away. */
function Break({ before, after, onRemove }: BreakProps) {
  // Empty both when there is no break and when a time is unset; isKnown tells these apart for the
  // icon. 12:00 to 14:30 gives 2 hours 30 minutes without the icon, 12:00 to 12:00 the icon with
  // the text for no break.
  const length = breakText(before, after);
  const isKnown = before.end_time !== UNSET && after.start_time !== UNSET;
  return (
    <View style={styles.break}>
      {!length && isKnown && <Image source={IcTimeslash} contentFit="contain" style={styles.clock} />}
      <Text style={[TextStyles.regular, styles.length]}>{length || language.modMarketplace.noBreak}</Text>
      <Icon name="x" color={GRAY_DARK} label="delete" onPress={onRemove} />
    </View>
  );
}

const styles = StyleSheet.create({
  break: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingLeft: SPACE.l,
    borderRadius: 20,
    backgroundColor: WHITE1,
  },
  clock: { width: 20, height: 20 },
  length: { flex: 1 },
});
