import { Image } from 'expo-image';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SEND_EMAIL_VERIFICATION_ACTION } from '@/actions/ServiceFacade';
import {
  Button,
  FocusedStatusBar,
  MainButton,
  ModalVerifyPhone,
  useGoBack,
  useIfFocused,
  useSingleFlight,
  useScreen,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { NavigationService, restartAt } from '@/services/NavigationService';
import { useAppSelector } from '@/state/hooks';
import type { UserRecord } from '@/state/records';
import { GREEN1, IMG_VERIFY_EMAIL, IMG_VERIFY_PHONE, TextStyles, TRANSPARENT, WHITE } from '@/theme';
import { sameId } from '@/utils';

/** Phone verification comes first; any other unverified state means the e-mail. */
const waitsForPhone = ({ otp, verified }: Partial<UserRecord>) =>
  sameId(otp?.status, 0) && (sameId(verified, 0) || sameId(verified, 1));

export function CheckVerify() {
  const { sideMargin } = useScreen();
  const { top, bottom } = useSafeAreaInsets();
  const isPhone = useAppSelector((state) => waitsForPhone(state.auth.user));
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[
        styles.content,
        { marginHorizontal: sideMargin, paddingTop: 24 + top, paddingBottom: 24 + bottom },
      ]}
    >
      <FocusedStatusBar style="dark" />
      <Image
        source={isPhone ? IMG_VERIFY_PHONE : IMG_VERIFY_EMAIL}
        contentFit="contain"
        style={styles.picture}
      />
      <Text role="heading" style={[TextStyles.semiBold3, styles.text]}>
        {isPhone ? language.oops_verify_your_number : language.oops_verify_your_email}
      </Text>
      <Text style={[TextStyles.regular1, styles.text, styles.reason]}>
        {isPhone ? language.verify_number_benefit : language.verify_email_benefit}
      </Text>
      {isPhone ? <PhoneWays /> : <EmailWays />}
    </ScrollView>
  );
}

function PhoneWays() {
  const [step, setStep] = useState<0 | 3 | null>(null);
  const leave = useLeave();
  return (
    <>
      <Quiet title={language.useWa} color={GREEN1} onPress={() => setStep(3)} />
      <MainButton
        isShadow
        title={language.miscall_now}
        onPress={() => setStep(0)}
        containerStyle={styles.button}
      />
      <Quiet title={language.later} onPress={leave} />
      <ModalVerifyPhone
        step={step}
        onClose={(success) => {
          setStep(null);
          if (success) leave();
        }}
      />
    </>
  );
}

function EmailWays() {
  const ifFocused = useIfFocused();
  const leave = useLeave();
  const [send, isSending] = useSingleFlight(async () => {
    const { status } = await SEND_EMAIL_VERIFICATION_ACTION();
    if (status) ifFocused(leave);
  });
  return (
    <>
      <MainButton
        isShadow
        title={language.send_email_verification}
        disabled={isSending}
        onPress={send}
        containerStyle={styles.button}
      />
      <Quiet title={language.check_later} onPress={leave} />
    </>
  );
}

const Quiet = ({ color, ...button }: { title: string; color?: string; onPress: () => void }) => (
  <Button
    {...button}
    containerStyle={styles.button}
    style={{ backgroundColor: TRANSPARENT }}
    textStyle={color && { color }}
  />
);

/** At start-up the prompt lies over the screens that the user has opened meanwhile. */
function useLeave() {
  const goBack = useGoBack();
  return () => {
    const isAppOpen = NavigationService.getRootState()?.routes.some(
      ({ name }) => name === 'DASHBOARD_NAVIGATOR',
    );
    if (isAppOpen) goBack();
    else restartAt('DASHBOARD_NAVIGATOR', { screen: 'NEWS_SCREEN' }, {});
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: WHITE },
  content: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 24 },
  picture: { alignSelf: 'stretch', height: 80 },
  text: { textAlign: 'center' },
  reason: { marginBottom: 12 },
  button: { height: 44 },
});
