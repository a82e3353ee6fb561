import type { stockDraft as english } from '../en/stockDraft';

export const stockDraft: typeof english = {
  addFromList: 'Daftar produk',
  barcode: 'Barcode',
  cancel: 'Batalkan dokumen',
  cancelQuestion: 'Batalkan dokumen ini? Setelah itu dokumen tidak bisa diubah lagi.',
  oldestFirst: 'Ambil stok terlama lebih dulu (FIFO)',
  onlyTracked: 'Hanya produk yang stoknya dicatat yang masuk ke dokumen stok.',
  post: 'Posting',
  postQuestion: 'Posting dokumen ini? Stok langsung berubah, dan dokumen tidak bisa diubah lagi.',
  scan: 'Pindai',
  toProfitLoss: 'Catat di laporan laba rugi',
  unit: 'Satuan',
  units: 'unit',
};
