import { StyleSheet, Text, View } from 'react-native';
import type { GrabFoodLogRecord } from '@/actions/ServiceFacade';
import { Icon, ListScreen, Modal, Row, type PagedList } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, SPACE, TextStyles } from '@/theme';

type Props = { isVisible: boolean; onClose: () => void; logs: PagedList<GrabFoodLogRecord> };

export const UpdateHistory = ({ isVisible, onClose, logs }: Props) => (
  <Modal place="tall" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
    <View style={styles.head}>
      <Text role="heading" numberOfLines={1} style={[TextStyles.bold2, styles.title]}>
        {language.modMarketplace.grabHistory}
      </Text>
      <Icon name="x" size={22} label="done" onPress={onClose} container={styles.close} />
    </View>
    <ListScreen list={logs} empty={language.modMarketplace.emptyHistory}>
      {({ user_name, faction_time }) => (
        <Row
          title={user_name ?? '-'}
          right={<Text style={TextStyles.regular14GreyDark}>{faction_time}</Text>}
        />
      )}
    </ListScreen>
  </Modal>
);

const styles = StyleSheet.create({
  head: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 48,
    borderBottomWidth: 1,
    borderColor: GRAY1,
  },
  title: { textAlign: 'center' },
  close: { position: 'absolute', right: SPACE.xs },
});
