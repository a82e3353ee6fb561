export const dialogs = {
  otpCode: 'Kode verifikasi',
  my_position: 'Lokasi saya',
};
