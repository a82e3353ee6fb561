import type { dialogs as Source } from '../en/dialogs';

export const dialogs: typeof Source = {
  otpCode: 'Kode verifikasi',
  my_position: 'Lokasi saya',
};
