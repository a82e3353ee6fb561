export const signUp = {
  signUpAccount: 'Akun Anda',
  signUpStore: 'Toko Anda',
  passwordLength: 'Minimal 6 karakter',
  promoCode: 'Kode promo (opsional)',
  promoCodeFrom: 'Dari',
  promoCodeUnknown: 'Kode ini tidak dikenal',
  signUpAgreement: 'Dengan mendaftar, Anda menyetujui ketentuan kami',
};
