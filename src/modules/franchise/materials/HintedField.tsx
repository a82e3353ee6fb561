import { StyleSheet, Text, View } from 'react-native';
import { Input } from '@/components/SharedComponents';
import { SPACE, TextStyles } from '@/theme';

type Props = {
  title: string;
  hint?: string;
  isHigh?: boolean;
  value: string;
  onChangeText: (text: string) => void;
};

export const HintedField = ({ hint, isHigh, ...field }: Props) => (
  <View style={styles.box}>
    <Input multiline {...field} style={isHigh && styles.high} />
    {hint && <Text style={TextStyles.regularSmallGreyDark}>{hint}</Text>}
  </View>
);

const styles = StyleSheet.create({ box: { gap: SPACE.xs }, high: { minHeight: 80 } });
