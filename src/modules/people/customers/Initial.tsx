import { StyleSheet, Text, View } from 'react-native';
import { BLUE_LIGHT2, PRIMARY_COLOR, TextStyles } from '@/theme';

/** Avatar placeholder. */
export const Initial = ({ name }: { name?: string | null }) => (
  <View aria-hidden style={styles.box}>
    <Text style={[TextStyles.bold2, styles.letter]}>{[...(name ?? '')][0]?.toUpperCase()}</Text>
  </View>
);

const styles = StyleSheet.create({
  box: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: BLUE_LIGHT2,
  },
  letter: { color: PRIMARY_COLOR },
});
