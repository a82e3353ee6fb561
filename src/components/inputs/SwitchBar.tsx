import { StyleSheet, Text, View } from 'react-native';
import { TextStyles, PRIMARY_COLOR } from '@/theme';
import { Touch } from '../buttons/Touch';

export function SwitchBar({
  bars = [],
  index = 0,
  onChange,
}: {
  bars?: string[];
  index?: number;
  onChange?: (index: number) => void;
}) {
  return (
    <View style={styles.bar}>
      {bars.map((bar, place) => (
        <Touch
          key={bar}
          onPress={() => onChange?.(place)}
          style={[styles.part, place === index && styles.on]}
        >
          <Text style={place === index ? TextStyles.semiBoldWhite : TextStyles.semiBold}>{bar}</Text>
        </Touch>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 48 },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  on: { backgroundColor: PRIMARY_COLOR, borderRadius: 4 },
});
