import type { salesOrder as Source } from '../en/salesOrder';

export const salesOrder: typeof Source = {
  cancel: 'Batalkan pesanan ini',
  cancelQuestion: 'Batalkan pesanan ini? Pelanggan tidak akan menerimanya.',
  completeReturnQuestion: 'Barang sudah kembali ke toko? Setelah itu retur tidak bisa diubah lagi.',
  discountCode: 'Kode diskon',
  firstOrdered: 'Pesanan semula',
  franchiseStep: 'Menunggu franchisor',
  franchiseStepText:
    'Pesanan ini antara toko Anda dan franchisor. Pesanan bisa dilanjutkan setelah franchisor mengirim barangnya.',
  invoiceNotes: 'Catatan di invoice',
  noRates: 'Belum ada kurir untuk pesanan ini. Periksa alamat pengirimannya.',
  qtyOfEach: 'Untuk setiap produk',
  servedBy: 'Dilayani oleh',
  shippingCost: 'Ongkos kirim',
  addFile: 'Tambah file',
  pay: 'Bayar',
  print: 'Cetak',
  sendMessage: 'Kirim pesan',
  totalAfter: 'Setelah diskon, pajak, dan ongkos kirim',
};
