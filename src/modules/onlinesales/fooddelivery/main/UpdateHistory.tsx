import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { GrabFoodLogRecord } from '@/actions/ServiceFacade';
import { Icon, Modal, EmptyOrError, type LoadedRecord } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY1, GRAY_DARK, SPACE, TextStyles } from '@/theme';

type Props = { isVisible: boolean; onClose: () => void; logs: LoadedRecord<GrabFoodLogRecord[]> };

export const UpdateHistory = ({ isVisible, onClose, logs }: Props) => (
  <Modal place="tall" isVisible={isVisible} onClose={onClose} backdropOpacity={0.4}>
    <View style={styles.head}>
      <Text role="heading" numberOfLines={1} style={[TextStyles.bold2, styles.title]}>
        {language.modMarketplace.grabHistory}
      </Text>
      <Icon name="x" size={22} label="done" onPress={onClose} container={styles.close} />
    </View>
    <ScrollView contentContainerStyle={styles.rows}>
      {logs.data?.map(({ user_name, action_time, faction_time }, index) => (
        <View key={`${action_time}-${index}`} style={styles.row}>
          <Text numberOfLines={2} style={[TextStyles.semiBold, styles.name]}>
            {user_name}
          </Text>
          <Text style={TextStyles.regular14GreyDark}>{faction_time}</Text>
        </View>
      ))}
      {logs.data?.length === 0 && (
        <View style={styles.none}>
          <Icon name="clock" color={GRAY_DARK} container={styles.clock} />
          <Text style={TextStyles.regular14GreyDark}>{language.modMarketplace.emptyHistory}</Text>
        </View>
      )}
      {logs.phase === 'failed' && (
        <EmptyOrError text={language.loadFailed} onRetry={() => void logs.reload()} />
      )}
    </ScrollView>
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
  rows: { paddingHorizontal: SPACE.l, paddingBottom: SPACE.l },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.l,
    paddingVertical: SPACE.s,
    borderBottomWidth: 1,
    borderColor: GRAY1,
  },
  name: { flex: 1 },
  none: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: SPACE.s },
  clock: { width: 24 },
});
