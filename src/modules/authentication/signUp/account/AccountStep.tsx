import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { config, REGISTER_STEP_ONE_ACTION, setAuthToken } from '@/actions/ServiceFacade';
import {
  Input,
  InputPhone,
  ModalRecaptcha,
  useDraft,
  useSingleFlight,
  type CaptchaHandle,
} from '@/components/SharedComponents';
import { language } from '@/languages';
import type { TokenResponse } from '@/state/records';
import { TextStyles } from '@/theme';
import { isEmail } from '@/utils';
import { FormBesidePicture } from '../FormBesidePicture';
import { Agreement } from './Agreement';
import { ButtonWithLoading } from './index';
import { PromoField } from './PromoField';
import { Steps } from './Steps';

const EMPTY = { name: '', email: '', phone: '', password: '', kodepromo: '' };

type Props = { onDone: (account: { phone: string; tokens: TokenResponse }) => void };

export function AccountStep({ onDone }: Props) {
  const { values, text } = useDraft(EMPTY);
  const captcha = useRef<CaptchaHandle>(null);
  const isComplete =
    values.name.trim() && isEmail(values.email) && values.phone.length > 6 && values.password.length >= 6;

  const [register] = useSingleFlight(async (token?: string) => {
    if (!token) return;
    const { status, data } = await REGISTER_STEP_ONE_ACTION({
      ...values,
      'g-recaptcha-response': token,
      i_agree: true,
      register_by_url: false,
    });
    if (!status || !data) return;
    setAuthToken(data.access_token);
    onDone({ phone: values.phone, tokens: data });
  });

  return (
    <FormBesidePicture
      foot={
        <ButtonWithLoading
          title={language.register}
          disabled={!isComplete}
          onPress={() => captcha.current?.open()}
          containerStyle={styles.button}
          textStyle={TextStyles.bold1White}
        />
      }
    >
      <Steps current={0} />
      <Input title={language.name} autoComplete="name" {...text('name')} />
      <Input
        title={language.email}
        placeholder={language.emailExample}
        keyboardType="email-address"
        autoComplete="email"
        errMsg={values.email !== '' && !isEmail(values.email) && language.email_invalid}
        {...text('email')}
      />
      <InputPhone title={language.phoneNumber} {...text('phone')} />
      <Input
        secure
        title={language.password}
        desc={language.passwordLength}
        autoComplete="new-password"
        {...text('password')}
      />
      <PromoField {...text('kodepromo')} />
      <Agreement />
      <ModalRecaptcha
        ref={captcha}
        siteKey={config.settings.captchaKey}
        url={config.WEB_URL}
        languageCode={language.currentLanguage}
        onVerified={(token) => void register(token)}
      />
    </FormBesidePicture>
  );
}

const styles = StyleSheet.create({ button: { height: 44 } });
