export const profile = {
  appLanguage: 'Language',
  identityHint: 'ID card, tax number and photos',
};
