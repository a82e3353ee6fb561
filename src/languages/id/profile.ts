export const profile = {
  appLanguage: 'Bahasa',
  identityHint: 'KTP dan NPWP Anda, diperlukan sebelum dana dapat dicairkan',
};
