import { StyleSheet, Text, View } from 'react-native';
import { AppLinks, Icon, Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { PRIMARY_COLOR, SPACE, TextStyles, WHITE } from '@/theme';

type Props = { isVisible: boolean; onClose: () => void };

export const AppDownload = ({ isVisible, onClose }: Props) => (
  <Modal isVisible={isVisible} onClose={onClose} backdropOpacity={0.4} style={styles.panel}>
    <Icon name="x" color={WHITE} label="done" onPress={onClose} container={styles.close} />
    <View style={styles.head}>
      <Text style={TextStyles.bold1White}>{language.download}</Text>
      <Text style={TextStyles.bold2White}>Zemtak POS & Zemtak Office</Text>
    </View>
    <View style={styles.card}>
      <AppLinks />
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  panel: { backgroundColor: PRIMARY_COLOR },
  close: { position: 'absolute', top: SPACE.xs, right: SPACE.xs, zIndex: 1 },
  head: { padding: SPACE.l, paddingRight: 48, gap: SPACE.xs },
  card: { margin: SPACE.m, marginTop: 0, padding: SPACE.l, borderRadius: 8, backgroundColor: WHITE },
});
