import type { TokenResponse } from '@/state/records';
import { screen } from '../screen';
import { makeStack } from '../table';

export type AuthenticationRoutes = {
  SIGN_IN_SCREEN: { showModalRequestEmail?: { email: string } | null } | undefined;
  SIGN_UP_SCREEN: undefined;
  REGISTER_STORE_SCREEN: { addStore?: boolean } | undefined;
  SELECT_STORE_SCREEN: Partial<TokenResponse>;
  CHECK_VERIFY_SCREEN: undefined;
  FORGET_PASSWORD_SCREEN: undefined;
  PHONE_VERIFY_OPTION_SCREEN: { phone: string; [form: string]: unknown };
  VERIFICATION_WHATSAPP_SCREEN: { phone: string; [form: string]: unknown };
  VERIFICATION_CALL_SCREEN: { phone: string; token?: string; [form: string]: unknown };
  VERIFICATION_SMS_SCREEN: { phone: string; [form: string]: unknown };
  VERIFICATION_SUCCESS_SCREEN: undefined;
  SPLASH_ONBOARDING_SCREEN: undefined;
};

export const AuthenticationNavigator = makeStack<AuthenticationRoutes>({
  SIGN_IN_SCREEN: { screen: screen(() => import('@/modules/authentication/SignIn'), 'SignIn') },
  SIGN_UP_SCREEN: {
    screen: screen(() => import('@/modules/authentication/signUp/account/SignUp'), 'SignUp'),
    header: 'form',
    title: 'register_zemtak',
  },
  REGISTER_STORE_SCREEN: {
    screen: screen(() => import('@/modules/authentication/signUp/store/RegisterStore'), 'RegisterStore'),
    header: 'form',
    title: ({ addStore }) => (addStore ? 'addStore' : 'register_business'),
    options: ({ addStore }) => (addStore === undefined ? {} : { gestureEnabled: addStore }),
  },
  SELECT_STORE_SCREEN: {
    screen: screen(() => import('@/modules/authentication/SelectStore'), 'SelectStore'),
  },
  CHECK_VERIFY_SCREEN: {
    screen: screen(() => import('@/modules/authentication/CheckVerify'), 'CheckVerify'),
  },
  FORGET_PASSWORD_SCREEN: {
    screen: screen(() => import('@/modules/authentication/ForgetPassword'), 'ForgetPassword'),
    header: 'form',
    title: 'forgetPassword',
  },
  PHONE_VERIFY_OPTION_SCREEN: {
    screen: screen(
      () => import('@/modules/authentication/signUp/phone/PhoneVerificationOptions'),
      'PhoneVerificationOptions',
    ),
  },
  VERIFICATION_WHATSAPP_SCREEN: {
    screen: screen(() => import('@/modules/authentication/signUp/phone/CodeScreen'), 'VerifyWithWhatsapp'),
    header: 'detail',
    title: 'verifyWhatsapp',
    action: false,
  },
  VERIFICATION_CALL_SCREEN: {
    screen: screen(() => import('@/modules/authentication/signUp/phone/CodeScreen'), 'VerifyWithCall'),
    header: 'detail',
    title: 'verifyCall',
    action: false,
  },
  VERIFICATION_SMS_SCREEN: {
    screen: screen(() => import('@/modules/authentication/signUp/phone/CodeScreen'), 'VerifyWithSMS'),
    header: 'detail',
    title: 'verifySMS',
    action: false,
  },
  VERIFICATION_SUCCESS_SCREEN: {
    screen: screen(() => import('@/modules/authentication/signUp/phone/VerifySuccess'), 'VerifySuccess'),
  },
  SPLASH_ONBOARDING_SCREEN: {
    screen: screen(() => import('@/modules/authentication/SplashOnboarding'), 'SplashOnboarding'),
  },
});
