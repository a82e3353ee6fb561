export const people = {
  customers: 'pelanggan',
  deleteCustomer: ['Hapus pelanggan', 'beserta semua datanya?'],
  expiryMissing: 'Pilih tanggal berakhir',
  frozen: 'Pelanggan ini dibekukan',
  pointsUsed: 'Poin dipakai',
  ratingSettings: 'Hal yang dinilai pelanggan',
};
