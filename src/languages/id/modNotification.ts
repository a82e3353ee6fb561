export const modNotification = {
  noNotifYet: 'Belum ada notifikasi',
  productLow: 'produk menipis',
  productOutOfStock: 'produk habis',
  stockRemainRep: 'Laporan sisa stok',
};
