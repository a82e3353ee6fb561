export const stockDraft = {
  addFromList: 'Daftar produk',
  barcode: 'Barcode',
  cancel: 'Batalkan dokumen',
  cancelQuestion: 'Batalkan dokumen ini? Setelah itu dokumen tidak bisa diubah lagi.',
  notCounted: 'Belum dihitung:',
  oldestFirst: 'Ambil stok terlama lebih dulu (FIFO)',
  onlyTracked:
    'Dokumen stok hanya memuat produk dengan "Catat stok" aktif. Anda bisa mengaktifkannya di produk tersebut.',
  post: 'Posting',
  postQuestion: 'Posting dokumen ini? Stok langsung berubah, dan dokumen tidak bisa diubah lagi.',
  scan: 'Pindai',
  toProfitLoss: 'Catat di laporan laba rugi',
  unit: 'Satuan',
  units: 'unit',
};
