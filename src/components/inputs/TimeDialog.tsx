import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { joinClock, splitClock } from '@/utils';
import { PickerDialog } from './PickerDialog';
import { Wheel } from './Wheel';

type Props = {
  isVisible: boolean;
  onClose: () => void;
  value: string;
  /** Picks a duration with seconds instead of a time of day. */
  duration?: boolean;
  onPick: (value: string) => void;
};

/** A wheel picker for a time or a duration. */
export function TimeDialog({ isVisible, onClose, value, duration, onPick }: Props) {
  const names = [language.hours, language.minutes, ...(duration ? [language.seconds] : [])];
  const [parts, setParts] = useState(() => splitClock(value, names.length));
  return (
    <PickerDialog
      isVisible={isVisible}
      onClose={onClose}
      title={duration ? language.duration : undefined}
      chooseTitle={duration ? language.save : undefined}
      onChoose={() => onPick(joinClock(parts))}
    >
      <View style={styles.wheels}>
        {names.map((name, at) => (
          <View key={name} style={styles.part}>
            {at > 0 && !duration && <Text style={TextStyles.semiBold3}>:</Text>}
            <Wheel
              label={name}
              count={at === 0 ? 24 : 60}
              unit={duration ? 'HMS'[at] : undefined}
              value={parts[at] ?? 0}
              onChange={(part) =>
                setParts((before) => before.map((one, index) => (index === at ? part : one)))
              }
            />
          </View>
        ))}
      </View>
    </PickerDialog>
  );
}

const styles = StyleSheet.create({
  wheels: { flexDirection: 'row', justifyContent: 'center', gap: 8 },
  part: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
