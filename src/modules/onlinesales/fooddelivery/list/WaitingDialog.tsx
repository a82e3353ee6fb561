import { StyleSheet, Text } from 'react-native';
import type { Channel } from '@/actions/ServiceFacade';
import { Fact, MainButton, Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { formatWithLocale } from '@/utils/dates';

type Props = { service?: Channel; onClose: () => void };

/** Shown for an application that is still under review. */
export const WaitingDialog = ({ service, onClose }: Props) => (
  <Modal isVisible={service !== undefined} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
    <Text role="heading" style={TextStyles.bold2}>
      {service?.alias_name}
    </Text>
    <Text style={TextStyles.regular}>{language.partnerMenu.waits}</Text>
    <Fact
      label={language.partnerMenu.sentAt}
      value={formatWithLocale(service?.main_store?.[0]?.requested_date, 'd MMM yyyy')}
    />
    <MainButton title={language.ok} onPress={onClose} />
  </Modal>
);

const styles = StyleSheet.create({ card: { padding: SPACE.l, gap: SPACE.m } });
