import { StyleSheet, Text, View } from 'react-native';
import { GRAY1, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';

type Props = {
  titles: string[];
  current: number;
  /** Omit when earlier steps can't be revisited. */
  onBack?: (step: number) => void;
};

/** A wizard's progress bar; pressing an earlier step goes back to it. */
export const StepBar = ({ titles, current, onBack }: Props) => (
  <View style={styles.steps}>
    <View style={styles.bars}>
      {titles.map((title, step) => (
        <Touch
          key={title}
          aria-label={title}
          aria-current={step === current ? 'step' : undefined}
          disabled={!onBack || step >= current}
          onPress={() => onBack?.(step)}
          style={[styles.bar, step <= current && styles.reached]}
        />
      ))}
    </View>
    <Text role="heading" style={TextStyles.bold2}>
      {current + 1}. {titles[current]}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  steps: { gap: SPACE.m },
  bars: { flexDirection: 'row', gap: SPACE.s },
  bar: { flex: 1, height: 4, borderRadius: 2, backgroundColor: GRAY1 },
  reached: { backgroundColor: PRIMARY_COLOR },
});
