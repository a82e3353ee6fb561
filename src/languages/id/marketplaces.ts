import type { marketplaces as Source } from '../en/marketplaces';

export const marketplaces: typeof Source = {
  options: 'Lainnya di marketplace',
  orders: 'pesanan',
  sync_order: 'Perbarui pesanan',
  sync_product: 'Perbarui produk',
  save_order: 'Simpan beberapa pesanan',
  download_receipt: 'Unduh resi',
  delete_trans_modal: 'Hapus pesanan',
  delete_trans_all: 'Hapus pesanan di mana saja',
  delete_trans_zemtak_only: 'Hapus hanya dari penjualan toko',
  stateNew: 'Pesanan baru',
  stateAccepted: 'Diproses',
  stateDelivered: 'Dikirim',
  stateRemitted: 'Selesai',
  stateRejected: 'Ditolak',
};
