import type { modNotification as Source } from '../en/modNotification';

export const modNotification: typeof Source = {
  noNotifYet: 'Belum ada notifikasi',
  productLow: 'produk menipis',
  productOutOfStock: 'produk habis',
  stockRemainRep: 'Laporan sisa stok',
};
