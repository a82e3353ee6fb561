import type { modPurchase as Source } from '../en/modPurchase';

export const modPurchase: typeof Source = {
  attachment: 'Lampiran',
  notFoundOpenOrder: ['Pesanan', 'tidak ditemukan'],
  totalBilled: 'Total tagihan',
  orderDate: 'Tanggal pesanan',
};
