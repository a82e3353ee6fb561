import type { emptyLists as Source } from '../en/emptyLists';

export const emptyLists: typeof Source = {
  openOrders: 'Tidak ada pesanan berjalan',
  completedOrders: 'Tidak ada pesanan selesai',
  cancelledOrders: 'Tidak ada pesanan yang dibatalkan',
  openPurchases: 'Tidak ada pembelian berjalan',
  completedPurchases: 'Tidak ada pembelian selesai',
  cancelledPurchases: 'Tidak ada pembelian yang dibatalkan',
  returns: 'Belum ada retur',
  cashEntries: 'Tidak ada pemasukan atau pengeluaran',
  transactionTypes: 'Belum ada jenis transaksi',
  customerTypes: 'Belum ada tipe pelanggan',
  vouchers: 'Belum ada voucher diskon',
  salesDiscounts: 'Belum ada diskon penjualan',
  incoming: 'Belum ada stok masuk',
  outgoing: 'Belum ada stok keluar',
  production: 'Belum ada produksi',
  opname: 'Belum ada stok opname',
  outstanding: 'Tidak ada stok tertunda',
  movement: 'Tidak ada pergerakan stok',
};
