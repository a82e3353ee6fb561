export const profile = {
  appLanguage: 'Bahasa',
  identityHint: 'KTP, NPWP, dan fotonya',
};
