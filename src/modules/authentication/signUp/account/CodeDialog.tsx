import { CHANNEL, ChannelChoice, OtpCode, OtpDialog, type Channel } from '@/components/SharedComponents';
import { language } from '@/languages';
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
    <OtpDialog
      isVisible={step !== null}
      title={language.verify_your_number}
      progress={isBusy && <IndeterminateProgressBar />}
      onClose={onClose}
    >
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
    </OtpDialog>
  );
}
