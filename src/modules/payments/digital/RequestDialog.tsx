import { StyleSheet, Text, View } from 'react-native';
import type { Channel } from '@/actions/ServiceFacade';
import { closeThen, Fact, Icon, ImageScale, MainButton, Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { GRAY_DARK, PRIMARY_COLOR, RED, SPACE, TextStyles, TRANSPARENT } from '@/theme';
import { formatWithLocale } from '@/utils/dates';
import { paymentBranding } from './branding';
import { applicationOf, isWallet, labelOf, mayApply, REQUEST, requestOf } from './status';

type Props = { item?: Channel; onClose: () => void; onApply: (item: Channel) => void };

const colors: Record<number, string> = { [REQUEST.approved]: PRIMARY_COLOR, [REQUEST.rejected]: RED };
const moment = (date?: string | null) => (date ? formatWithLocale(date, 'd MMM yyyy, H:mm') : '-');

export const RequestDialog = ({ item, onClose, onApply }: Props) => (
  <Modal isVisible={item !== undefined} onClose={onClose} backdropOpacity={0.4}>
    {item && <Request item={item} onClose={onClose} onApply={onApply} />}
  </Modal>
);

function Request({ item, onClose, onApply }: Props & { item: Channel }) {
  const application = applicationOf(item);
  const request = requestOf(application);
  const { logo, color } = paymentBranding(item.id);
  const { modDigitalPay, modMarketplace } = language;
  const { activateEwallet, activateQris } = modDigitalPay;
  return (
    <>
      <View style={styles.head}>
        <Text role="heading" numberOfLines={1} style={[TextStyles.bold2, styles.title]}>
          {item.alias_name}
        </Text>
        <Icon name="x" label="done" onPress={onClose} />
      </View>
      <View style={[styles.panel, { backgroundColor: color }]}>
        <ImageScale source={logo} resizeMode="contain" style={styles.logo} />
      </View>
      <View style={styles.facts}>
        <Text style={[TextStyles.bold1, styles.state, { color: colors[request] ?? GRAY_DARK }]}>
          {labelOf(application)}
        </Text>
        <Fact label={modDigitalPay.submittedAt} value={moment(application?.requested_date)} />
        {request === REQUEST.rejected ? (
          <Fact label={modDigitalPay.rejectedAt} value={moment(application?.rejected_date)} />
        ) : (
          <Fact label={modDigitalPay.activeAt} value={moment(application?.approved_date)} />
        )}
        {mayApply(request) && (
          <MainButton
            title={application ? modMarketplace.reSubmit : isWallet(item) ? activateEwallet : activateQris}
            onPress={() => closeThen(onClose, () => onApply(item))}
            containerStyle={styles.again}
            style={isWallet(item) && { backgroundColor: color }}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: SPACE.l, paddingRight: SPACE.xs },
  title: { flex: 1, paddingVertical: SPACE.m },
  panel: { height: 280, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { width: 200, height: 200, backgroundColor: TRANSPARENT },
  facts: { padding: SPACE.l },
  state: { textAlign: 'center', paddingBottom: SPACE.m },
  again: { height: 44, marginTop: SPACE.m },
});
