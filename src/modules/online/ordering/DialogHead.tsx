import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '@/components/SharedComponents';
import { SPACE, TextStyles } from '@/theme';

/** The title of a dialog without buttons, and the cross that closes it. */
export const DialogHead = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.head}>
    <Text role="heading" style={[TextStyles.bold2, styles.title]}>
      {title}
    </Text>
    <Icon name="x" size={22} label="done" onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: SPACE.s, paddingLeft: SPACE.l },
  title: { flex: 1 },
});
