import { StyleSheet, Text, View } from 'react-native';
import type { TextKey } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { Icon } from '../views/Icon';

type Props = { title: string; closeLabel?: TextKey; onClose?: () => void };

/** The title of a dialog, and the cross that closes it. */
export const DialogHead = ({ title, closeLabel = 'done', onClose }: Props) => (
  <View style={styles.head}>
    <Text role="heading" style={[TextStyles.bold2, styles.title]}>
      {title}
    </Text>
    <Icon name="x" size={22} label={closeLabel} onPress={onClose} />
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: SPACE.s, paddingLeft: SPACE.l },
  title: { flex: 1 },
});
