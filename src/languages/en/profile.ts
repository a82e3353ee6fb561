export const profile = {
  appLanguage: 'Language',
  identityHint: 'Your ID card and tax number, needed before money can be paid out to you',
};
