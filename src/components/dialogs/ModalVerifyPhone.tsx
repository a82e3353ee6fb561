import { useEffect, useEffectEvent, useState } from 'react';
import { CHANGE_PASSWORD_ACTION, CHANGE_PHONE_ACTION, VERIFY_OTP_UPDATE_ACTION } from '@/actions/profile';
import { language } from '@/languages';
import { useAppSelector } from '@/state/hooks';
import { useOnChange } from '../hooks/useOnChange';
import { InputPhone } from '../inputs/InputPhone';
import { ChannelChoice } from '../otp/ChannelChoice';
import { CHANNEL, type OtpChannel } from '../otp/channels';
import { OtpCode } from '../otp/OtpCode';
import { OtpDialog } from '../otp/OtpDialog';
import { pause } from '../overlays/afterDialog';

type Props = {
  /**
   * Null or undefined: closed. 0: offers the channels, missed call first. 3: requests a WhatsApp code at
   * once.
   */
  step?: 0 | 3 | null;
  /** Called with true after a correct code. */
  onClose?: (success?: true) => void;
  /** A new number to verify instead of the user's current one. */
  mobile?: string;
  /** The current password, if changing the number requires it. */
  password?: string;
  /** Confirms a password change instead of a phone number. */
  passwordChange?: { password: string; password_new: string; password_new_confirmation: string };
};

/** Time for the dialog to close before the loading overlay appears. */
const CLOSED = 450;

/** Verifies the user's phone, or confirms a new one or a new password, with a one-time code. */
export function ModalVerifyPhone({ step, onClose, passwordChange, password, ...props }: Props) {
  const own = useAppSelector(
    ({ auth: { user, profile } }) => user.mobile || user.phone || profile.mobile || profile.phone,
  );
  const [typed, setTyped] = useState('');
  const mobile = props.mobile || own || typed;
  const asksNumber = !passwordChange && !props.mobile && !own;
  /** The channel choice, or code entry for a channel; undefined while a code is being requested. */
  const [shown, setShown] = useState<'channels' | OtpChannel>();
  const [token, setToken] = useState<string>();
  const [hasFailed, setFailed] = useState(false);
  useOnChange(step, () => setShown(step === 0 ? 'channels' : undefined), { immediate: true });

  /**
   * Requests a code while the dialog is hidden, then reopens it on code entry, or as it was after a failure.
   */
  async function request(channel: OtpChannel) {
    const { status, data } = passwordChange
      ? await CHANGE_PASSWORD_ACTION({ ...passwordChange, use_otp_type: channel })
      : await CHANGE_PHONE_ACTION({ mobile, use_otp_type: channel, ...(password && { password }) });
    if (status) setToken(passwordChange || channel === CHANNEL.call ? data?.token : undefined);
    const isQuick =
      shown === channel || channel === CHANNEL.whatsapp || (passwordChange && channel === CHANNEL.sms);
    await pause(isQuick ? 500 : 1000);
    setFailed(!status);
    setShown(status ? channel : (shown ?? 'channels'));
    return status;
  }

  const begin = useEffectEvent(() => (asksNumber ? setShown('channels') : void request(CHANNEL.whatsapp)));
  useEffect(() => {
    if (step !== 3) return undefined;
    const timer = setTimeout(begin, CLOSED);
    return () => clearTimeout(timer);
  }, [step]);

  async function send(channel: OtpChannel) {
    setShown(undefined);
    await pause(CLOSED);
    return request(channel);
  }

  async function verify(otp: string) {
    const { status } = await VERIFY_OTP_UPDATE_ACTION({ otp, ...(token && { token }) });
    if (status) onClose?.(true);
    return status;
  }

  return (
    <OtpDialog
      isVisible={step != null && shown !== undefined}
      title={passwordChange ? language.verify : language.verify_your_number}
      onClose={() => onClose?.()}
    >
      {shown === 'channels' && asksNumber && (
        <InputPhone title={language.phoneNumber} value={typed} onChangeText={setTyped} />
      )}
      {shown === 'channels' && (
        <ChannelChoice
          phone={asksNumber ? undefined : mobile}
          first={CHANNEL.call}
          disabled={asksNumber && typed.length <= 6}
          onPick={send}
        />
      )}
      {shown !== undefined && shown !== 'channels' && (
        <OtpCode
          channel={shown}
          phone={mobile}
          caller={token}
          canSendNow={hasFailed}
          onVerify={verify}
          onSend={send}
        />
      )}
    </OtpDialog>
  );
}
