import type { dialogs as Source } from '../en/dialogs';

export const dialogs: typeof Source = {
  otpCode: 'Kode verifikasi',
  zoom_in: 'Perbesar',
  zoom_out: 'Perkecil',
  my_position: 'Lokasi saya',
};
