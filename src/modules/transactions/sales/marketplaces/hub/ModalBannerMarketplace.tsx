/*
 * Presents one channel's logo and name with a text on global integration, and a button that closes
 * the dialog. The channel itself is the switch: undefined hides the dialog and leaves out the
 * banner, so its fields are not read when there is none.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Channel } from '@/actions/ServiceFacade';
import { MainButton, Modal } from '@/components/SharedComponents';
import { language } from '@/languages';
import { SPACE, TextStyles } from '@/theme';
import { ChannelLogo } from './ChannelLogo';

/**
 * The caller must clear channel in onClose, as Marketplaces does, because the dialog keeps no open
 * state of its own.
 */
type Props = { channel?: Channel; onClose: () => void };

export const ModalBannerMarketplace = ({ channel, onClose }: Props) => (
  <Modal isVisible={channel !== undefined} onClose={onClose} backdropOpacity={0.4} style={styles.card}>
    {channel && (
      <View style={styles.banner}>
        <ChannelLogo channel={channel} size={80} />
        <Text role="heading" style={[TextStyles.bold2, styles.text]}>
          {channel.alias_name}
        </Text>
        <Text style={[TextStyles.semiBold, styles.text]}>{language.modMarketplace.globalInteg}</Text>
        <Text style={[TextStyles.regular14GreyDark, styles.text]}>
          {language.modMarketplace.sellManageGlobal}
        </Text>
      </View>
    )}
    <MainButton title={language.ok} onPress={onClose} />
  </Modal>
);

const styles = StyleSheet.create({
  card: { padding: SPACE.l, gap: SPACE.l },
  banner: { alignItems: 'center', gap: SPACE.s, paddingTop: SPACE.s },
  text: { textAlign: 'center' },
});
