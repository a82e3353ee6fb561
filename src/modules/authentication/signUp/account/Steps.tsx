import { StyleSheet, Text, View } from 'react-native';
import { language } from '@/languages';
import { GRAY1, GRAY_TEXT, PRIMARY_COLOR, TextStyles } from '@/theme';

const STEPS = ['signUpAccount', 'signUpStore'] as const;

export const Steps = ({ current }: { current: 0 | 1 }) => (
  <View style={styles.row}>
    {STEPS.map((name, step) => (
      <View key={name} aria-current={step === current ? 'step' : undefined} style={styles.step}>
        <View style={[styles.bar, step <= current && { backgroundColor: PRIMARY_COLOR }]} />
        <Text style={[TextStyles.smallSemiBoldBlue, step > current && { color: GRAY_TEXT }]}>
          {step + 1}. {language[name]}
        </Text>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginBottom: 4 },
  step: { flex: 1, gap: 6 },
  bar: { height: 4, borderRadius: 2, backgroundColor: GRAY1 },
});
