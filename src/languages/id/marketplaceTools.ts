export const marketplaceTools = {
  update: 'Perbarui',
  notDownloaded: 'pesanan gagal diunduh',
  reason: 'Alasan',
  closedUntil: 'Toko tutup sampai',
  closedNote: 'Catatan untuk pembeli (opsional)',
  printLabel: 'Cetak label',
  labelAlone: 'Label saja',
  labelWithProducts: 'Label dengan daftar produk',
  wantsToCancel: 'Pembeli ingin membatalkan pesanan ini.',
  agreeToCancel: 'Setujui pembatalan',
  agreeQuestion: 'Setujui permintaan pembeli untuk membatalkan pesanan ini?',
};
