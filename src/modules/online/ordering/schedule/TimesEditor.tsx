/*
 * Edits the list of times of one day without keeping a copy: the slots come in from the parent,
 * and each edit, removal or addition hands a whole new list to `onChange`. A slot with an end is
 * shown as two inputs, one without as a single time. From the second slot on, the break since the
 * previous one stands above it, and its cross removes the slot. When locked, the inputs are
 * disabled and the buttons for removing and adding are left out.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text, View } from 'react-native';
import { IcTimeslash } from '@/assets/icons';
import { Icon, InputTime, Pair, SideButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK, PRIMARY_COLOR, SPACE, TextStyles, WHITE1 } from '@/theme';
import { gapText, slotAfter, type Slot } from './times';

type Props = {
  slots: Slot[];
  onChange: (slots: Slot[]) => void;
  isLocked: boolean;
  addTitle: string;
  /** How many a day can hold. */
  most?: number;
};

/** The times of a day, with the breaks between them; a press on a break takes the time below it away. */
export function TimesEditor({ slots, onChange, isLocked, addTitle, most = Infinity }: Props) {
  const { modAttend, modOnlineOrder } = language;
  // Builds a new list and a new object for the changed slot, leaving the parent's own untouched.
  // The other half of the slot is kept: changing `to` in 08:00 to 12:00 leaves 08:00 as it is.
  const change = (at: number, part: Partial<Slot>) =>
    onChange(slots.map((slot, index) => (index === at ? { ...slot, ...part } : slot)));
  // A new slot is derived from the last one by `slotAfter`; for an empty day a slot from 07:00 to
  // 07:00 serves as the starting point. The button disappears once `most` slots are there, and
  // without that limit it stays.
  return (
    <>
      {slots.map((slot, at) => {
        // Undefined for the first slot, which so has no break above it and no cross. With 08:00 to
        // 12:00 and 13:00 to 17:00, the cross at the break removes index 1 and leaves the morning.
        const before = slots[at - 1];
        // Slots have no id, so their position is the key, the same position by which `change` and
        // the cross find them.
        return (
          <View key={at} style={styles.slot}>
            {before && (
              <View style={styles.gap}>
                <Image source={IcTimeslash} contentFit="contain" style={styles.clock} />
                <Text style={[TextStyles.regular, styles.text]}>
                  {modOnlineOrder.break2} {gapText(before, slot)}
                </Text>
                {!isLocked && (
                  <Icon
                    name="x"
                    color={GRAY_DARK}
                    label="delete"
                    onPress={() => onChange(slots.filter((_, index) => index !== at))}
                  />
                )}
              </View>
            )}
            {slot.to === undefined ? (
              <InputTime
                title={modOnlineOrder.whenOrderDeliv}
                value={slot.from}
                disabled={isLocked}
                onChange={(from) => change(at, { from })}
              />
            ) : (
              <Pair>
                <InputTime
                  title={modAttend.startTime}
                  value={slot.from}
                  disabled={isLocked}
                  onChange={(from) => change(at, { from })}
                />
                <InputTime
                  title={modAttend.endTime}
                  value={slot.to}
                  disabled={isLocked}
                  onChange={(to) => change(at, { to })}
                />
              </Pair>
            )}
          </View>
        );
      })}
      {!isLocked && slots.length < most && (
        <SideButton
          title={addTitle}
          iconBefore={{ name: 'plus', color: PRIMARY_COLOR }}
          textStyle={[TextStyles.semiBold, { color: PRIMARY_COLOR }]}
          onPress={() => onChange([...slots, slotAfter(slots.at(-1) ?? { from: '07:00', to: '07:00' })])}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  slot: { gap: SPACE.m },
  gap: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    paddingLeft: SPACE.m,
    borderRadius: 8,
    backgroundColor: WHITE1,
  },
  clock: { width: 20, height: 20 },
  text: { flex: 1 },
});
