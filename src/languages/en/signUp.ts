export const signUp = {
  signUpAccount: 'Your account',
  signUpStore: 'Your store',
  passwordLength: 'At least 6 characters',
  promoCode: 'Promo code (optional)',
  promoCodeFrom: 'From',
  promoCodeUnknown: "This code isn't valid",
  signUpAgreement: 'By signing up you agree to our terms',
};
