export const signUp = {
  signUpAccount: '您的账户',
  signUpStore: '您的店铺',
  passwordLength: '至少 6 个字符',
  promoCode: '优惠码（选填）',
  promoCodeFrom: '来自',
  promoCodeUnknown: '没有这个优惠码',
  signUpAgreement: '注册即表示您同意我们的条款',
};
