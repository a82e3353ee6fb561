export const profile = {
  appLanguage: '语言',
  identityHint: '您的身份证和税号，提现前需要填写',
};
