import { StyleSheet, View } from 'react-native';
import { BreakRow, InputTime, Pair, PlusButton } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE } from '@/theme';
import { gapText, slotAfter, type Slot } from './times';

type Props = {
  slots: Slot[];
  onChange: (slots: Slot[]) => void;
  isLocked: boolean;
  addTitle?: string;
  /** Label of the gap between two slots. */
  breakName?: string;
  /** Maximum number of slots per day. */
  maxSlots?: number;
};

export function TimesEditor(props: Props) {
  const { modAttend, modOnlineOrder } = language;
  const {
    slots,
    onChange,
    isLocked,
    addTitle = modOnlineOrder.addMore,
    breakName = modOnlineOrder.break2,
    maxSlots = Infinity,
  } = props;
  const change = (at: number, part: Partial<Slot>) =>
    onChange(slots.map((slot, index) => (index === at ? { ...slot, ...part } : slot)));
  const last = slots.at(-1) ?? { from: '07:00', to: '07:00' };
  return (
    <>
      {slots.map((slot, at) => {
        const before = slots[at - 1];
        return (
          <View key={at} style={styles.slot}>
            {before && (
              <BreakRow
                text={`${breakName} ${gapText(before, slot)}`}
                onRemove={isLocked ? undefined : () => onChange(slots.filter((_, index) => index !== at))}
              />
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
      {!isLocked && slots.length < maxSlots && (
        <PlusButton title={addTitle} onPress={() => onChange([...slots, slotAfter(last)])} />
      )}
    </>
  );
}

const styles = StyleSheet.create({ slot: { gap: SPACE.m } });
