export const people = {
  customers: 'pelanggan',
  deleteCustomer: ['Hapus pelanggan', 'beserta semua datanya?'],
  expiryMissing: 'Isi "Berlaku sampai" dulu',
  frozen: 'Pelanggan ini dibekukan',
  noTypes: 'Belum ada tipe pelanggan. Tambahkan di tab Tipe pada halaman Pelanggan/supplier.',
  pointsUsed: 'Poin dipakai',
  ratingSettings: 'Hal yang dinilai pelanggan',
};
