export const modPurchase = {
  attachment: 'Lampiran',
  notFoundOpenOrder: ['Pesanan', 'tidak ditemukan'],
  totalBilled: 'Total tagihan',
  orderDate: 'Tanggal pesanan',
};
