import { StyleSheet, Text, View } from 'react-native';
import { GRAY_DARK, SPACE, TextStyles } from '@/theme';
import { Icon } from '../media/Icon';

/** A subtitle with the name of a record's link target. */
export const LinkName = ({ name }: { name?: string | null }) => (
  <View style={styles.link}>
    <Icon name="link" size={12} color={GRAY_DARK} container={styles.icon} />
    <Text numberOfLines={1} style={[TextStyles.regularSmallGreyDark, styles.name]}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: SPACE.xs },
  icon: { width: 14, height: 16 },
  name: { flexShrink: 1 },
});
