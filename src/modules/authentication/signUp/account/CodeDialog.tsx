import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { CHANNEL, ChannelChoice, Icon, Modal, OtpCode, type Channel } from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { IndeterminateProgressBar } from './index';

/** What the dialog shows: the ways to get a code, or the entry of the one that was sent. */
export type CodeStep = 'channels' | Channel;

type Props = {
  step: CodeStep | null;
  phone: string;
  /** The first digits of the number that calls. */
  caller?: string;
  isBusy: boolean;
  onClose: () => void;
  onSend: (channel: Channel) => Promise<boolean>;
  onVerify: (code: string) => Promise<boolean | string>;
};

/** Verifies the phone of a newcomer. */
export function CodeDialog({ step, phone, caller, isBusy, onClose, onSend, onVerify }: Props) {
  return (
    <Modal
      isVisible={step !== null}
      onClose={onClose}
      // A touch beside the cells must not cost the code that is on its way.
      onBackdropPress={() => undefined}
      backdropOpacity={0.4}
    >
      <View style={styles.progress}>{isBusy && <IndeterminateProgressBar />}</View>
      <Icon name="x" size={20} label="cancel" onPress={onClose} container={styles.close} />
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Text role="heading" style={[TextStyles.bold2, styles.title]}>
          {language.verify_your_number}
        </Text>
        {step === 'channels' ? (
          <ChannelChoice phone={phone} disabled={isBusy} onPick={(channel) => void onSend(channel)} />
        ) : (
          <OtpCode
            channel={step ?? CHANNEL.whatsapp}
            phone={phone}
            caller={caller}
            onSend={onSend}
            onVerify={onVerify}
          />
        )}
      </ScrollView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  progress: { height: 5 },
  close: { alignSelf: 'flex-end', marginRight: 4 },
  content: { gap: 12, padding: 24, paddingTop: 0 },
  title: { textAlign: 'center' },
});
