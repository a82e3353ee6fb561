export const profile = {
  appLanguage: '语言',
  identityHint: '身份证、税号和照片',
};
