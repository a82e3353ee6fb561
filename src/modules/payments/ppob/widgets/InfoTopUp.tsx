import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { ORANGE, ORANGE_LIGHT, SPACE, TextStyles } from '@/theme';

export const InfoTopUp = ({ info }: { info: readonly string[] }) => (
  <View style={styles.box}>
    <Icon name="info" color={ORANGE} container={styles.icon} />
    <View style={styles.points}>
      {info.map((text) => (
        <View key={text} style={styles.point}>
          <Text style={TextStyles.regular}>•</Text>
          <Text style={[TextStyles.regular, styles.text]}>{text}</Text>
        </View>
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: SPACE.s,
    padding: SPACE.m,
    borderRadius: 10,
    backgroundColor: ORANGE_LIGHT,
  },
  icon: { width: 22, height: 22 },
  points: { flex: 1, gap: SPACE.xs },
  point: { flexDirection: 'row', gap: SPACE.s },
  text: { flex: 1 },
});
