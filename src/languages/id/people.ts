export const people = {
  customers: 'pelanggan',
  deleteCustomer: ['Hapus pelanggan', 'beserta semua datanya?'],
  expiryMissing: 'Isi "Berlaku sampai" dulu',
  frozen: 'Pelanggan ini dibekukan',
  pointsUsed: 'Poin dipakai',
  ratingSettings: 'Hal yang dinilai pelanggan',
};
