/*
 * Lays out a heading and a close icon in one row; `closeLabel` is a language key, not the text
 * itself.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { TextKey } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { Icon } from '../media/Icon';

type Props = { title: string; closeLabel?: TextKey; onClose?: () => void };

/** A dialog's title with a close button. */
export const DialogHead = ({ title, closeLabel = 'done', onClose }: Props) => (
  <View style={styles.head}>
    <Text role="heading" style={[TextStyles.bold2, styles.title]}>
      {title}
    </Text>
    <Icon name="x" size={22} label={closeLabel} onPress={onClose} />
  </View>
);

/**
 * The title takes the remaining width, so a long one wraps instead of pushing the icon out of the
 * row.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', padding: SPACE.s, paddingLeft: SPACE.l },
  title: { flex: 1 },
});
