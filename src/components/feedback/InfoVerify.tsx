import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SEND_EMAIL_VERIFICATION_ACTION } from '@/actions/profile';
import { language } from '@/languages';
import { useAppSelector } from '@/state/hooks';
import type { ProfileRecord } from '@/state/records';
import { BLUE_LIGHT, BLUE_LIGHT2, PRIMARY_COLOR, SPACE, TextStyles } from '@/theme';
import { Touch } from '../buttons/Touch';
import { AnimateIn } from '../layout/AnimateIn';
import { Icon } from '../media/Icon';
import { lazyComponent } from '../layout/lazyComponent';

const ModalVerifyPhone = lazyComponent(
  async () => (await import('../dialogs/ModalVerifyPhone')).ModalVerifyPhone,
);

/** The user's next pending verification: phone first, then e-mail. */
export function pendingVerification({ otp, verified }: ProfileRecord): 'phone' | 'email' | undefined {
  if (!otp) return 'phone';
  if (Number(otp.status) === 1) return Number(verified) === 1 ? 'email' : undefined;
  return [0, 1].includes(Number(verified ?? NaN)) ? 'phone' : undefined;
}

/** A banner that prompts the user to verify their phone or e-mail address. */
export function InfoVerify() {
  const profile = useAppSelector((state) => state.auth.profile);
  const [isOn, setOn] = useState(false);
  const [seen, setSeen] = useState<ProfileRecord>();
  /** Undefined until the dialog is first opened. */
  const [step, setStep] = useState<0 | null>();
  const missing = pendingVerification(profile);
  if (profile !== seen) {
    setSeen(profile);
    if (missing === 'phone') setOn(true);
  }

  async function verifyEmail() {
    const { status } = await SEND_EMAIL_VERIFICATION_ACTION();
    if (status) setOn(false);
  }

  function endPhone(isVerified?: true) {
    setStep(null);
    if (isVerified) setOn(false);
  }

  const isShown = isOn && missing && Object.keys(profile).length > 0;
  return (
    <>
      {isShown && (
        <AnimateIn style={styles.strip}>
          <Icon
            name={missing === 'phone' ? 'smartphone' : 'mail'}
            size={16}
            color={PRIMARY_COLOR}
            container={styles.badge}
          />
          <Text style={[TextStyles.regularSmall, styles.text]}>
            {missing === 'phone' ? language.info_verify_your_phone : language.info_verify_your_email}
          </Text>
          <Touch onPress={missing === 'phone' ? () => setStep(0) : verifyEmail} style={styles.button}>
            <Text style={TextStyles.semiBoldBlueDark}>{language.verify}</Text>
          </Touch>
        </AnimateIn>
      )}
      {step !== undefined && <ModalVerifyPhone step={step} onClose={endPhone} />}
    </>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: SPACE.s,
    padding: SPACE.s,
    paddingLeft: SPACE.m,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: BLUE_LIGHT2,
  },
  badge: { width: 32, height: 32, borderRadius: 16, backgroundColor: BLUE_LIGHT },
  text: { flex: 1 },
  button: { minHeight: 40, justifyContent: 'center', paddingHorizontal: SPACE.s },
});
