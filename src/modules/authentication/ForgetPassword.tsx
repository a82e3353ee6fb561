import { useRef, useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { config, RESET_PASSWORD_EMAIL_ACTION } from '@/actions/ServiceFacade';
import {
  Input,
  MainButton,
  ModalRecaptcha,
  Page,
  useScreen,
  useStack,
  type CaptchaHandle,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import { TextStyles } from '@/theme';
import { isEmail, wait } from '@/utils';

export function ForgetPassword() {
  const { navigate } = useStack('AUTHENTICATION_NAVIGATOR');
  const { isTablet } = useScreen();
  const [email, setEmail] = useState('');
  const captcha = useRef<CaptchaHandle>(null);
  const check = () => captcha.current?.open();

  async function request(token?: string) {
    if (!token || !isEmail(email)) return;
    if (!(await RESET_PASSWORD_EMAIL_ACTION({ email, 'g-recaptcha-response': token }))) return;
    await wait(400);
    navigate('SIGN_IN_SCREEN', { showModalRequestEmail: { email } });
  }

  return (
    <Page>
      <Text style={isTablet ? [TextStyles.regular1, styles.justified] : TextStyles.regular}>
        {language.forget_password_info}
      </Text>
      <Input
        title={language.email}
        placeholder={language.emailExample}
        value={email}
        onChangeText={setEmail}
        keyboardType="email-address"
        autoComplete="email"
        errMsg={email !== '' && !isEmail(email) && language.email_invalid}
        onSubmit={check}
      />
      <MainButton
        title={language.send}
        disabled={!isEmail(email)}
        onPress={check}
        containerStyle={styles.button}
      />
      <ModalRecaptcha
        ref={captcha}
        siteKey={config.settings.captchaKey}
        url={config.WEB_URL}
        onVerified={(token) => void request(token)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  justified: { fontSize: 15, textAlign: 'justify' },
  button: { height: 44 },
});
