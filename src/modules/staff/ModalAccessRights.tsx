import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { DialogHead, Modal } from '@/components/SharedComponents';
import { ROLES } from '@/constants/people';
import { language, textOf } from '@/languages';
import { GRAY3, SPACE, TextStyles } from '@/theme';

type Props = { isVisible?: boolean; onClose?: () => void };

export const ModalAccessRights = ({ isVisible = false, onClose }: Props) => (
  <Modal place="tall" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
    <DialogHead title={language.accessRights} onClose={onClose} />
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
  roles: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.xl },
  role: { gap: SPACE.xs, paddingVertical: SPACE.m, borderTopWidth: 1, borderTopColor: GRAY3 },
});
