import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Icon, Modal } from '@/components/SharedComponents';
import { ROLES } from '@/constants/people';
import { language, textOf } from '@/languages';
import { GRAY3, SPACE, TextStyles } from '@/theme';

type Props = { isVisible?: boolean; onClose?: () => void };

/** Explains what each role may do. */
export const ModalAccessRights = ({ isVisible = false, onClose }: Props) => (
  <Modal place="tall" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
    <View style={styles.head}>
      <Text role="heading" style={[TextStyles.bold2, styles.title]}>
        {language.accessRights}
      </Text>
      <Icon name="x" size={22} label="done" onPress={onClose} />
    </View>
    <ScrollView contentContainerStyle={styles.roles}>
      {Object.values(ROLES).map(({ id, key, desc }) => (
        <View key={id} style={styles.role}>
          <Text style={TextStyles.semiBold1}>{textOf(key)}</Text>
          <Text style={TextStyles.regular14GreyDark}>{textOf(desc)}</Text>
        </View>
      ))}
    </ScrollView>
  </Modal>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: SPACE.l, paddingRight: SPACE.s },
  title: { flex: 1 },
  roles: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.xl },
  role: { gap: SPACE.xs, paddingVertical: SPACE.m, borderTopWidth: 1, borderTopColor: GRAY3 },
});
