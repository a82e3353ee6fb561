import type { purchases as Source } from '../en/purchases';

export const purchases: typeof Source = {
  cancel: 'Batalkan pembelian ini',
  cancelQuestion: 'Batalkan pembelian ini? Setelah itu tidak bisa diubah lagi.',
  cancelReturn: 'Batalkan retur ini',
  cancelReturnQuestion: 'Batalkan retur ini? Setelah itu tidak bisa diubah lagi.',
  complete: 'Selesaikan',
  completeQuestion: 'Selesaikan pembelian ini? Setelah itu tidak bisa diubah lagi.',
  completeReturnQuestion: 'Barang sudah kembali ke supplier? Setelah itu retur tidak bisa diubah lagi.',
  fromFranchisor: 'Kirim ke franchisor',
  fromFranchisorQuestion: 'Kirim pembelian ini ke franchisor sebagai pesanan?',
  goodsReceipt: 'Penerimaan barang',
  goodsReceived: 'Penerimaan barang',
  pay: 'Bayar',
  receive: 'Terima barang',
  withoutPictures: 'PDF tanpa gambar produk',
  withPictures: 'PDF dengan gambar produk',
};
