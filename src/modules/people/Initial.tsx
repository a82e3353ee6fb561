import { StyleSheet, Text, View } from 'react-native';
import { BLUE_LIGHT2, PRIMARY_COLOR, TextStyles } from '@/theme';

type Props = { name?: string | null; size?: number };

/** Stands for somebody without a picture. */
export const Initial = ({ name, size = 40 }: Props) => (
  <View aria-hidden style={[styles.box, { width: size, height: size }]}>
    <Text style={[TextStyles.bold2, styles.letter, size > 60 && { fontSize: 32 }]}>
      {[...(name ?? '')][0]?.toUpperCase()}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', borderRadius: 10, backgroundColor: BLUE_LIGHT2 },
  letter: { color: PRIMARY_COLOR },
});
