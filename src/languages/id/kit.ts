import type { kit as Source } from '../en/kit';

export const kit: typeof Source = {
  tryAgain: 'Coba lagi',
  loadFailed: 'Data ini gagal dimuat.',
  reloadFailed: 'Data ini gagal diperbarui dan mungkin sudah berubah.',
  noRights: 'Peran Anda belum bisa membuka halaman ini. Pemilik toko dapat mengubahnya.',
  countOf: 'dari',
};
