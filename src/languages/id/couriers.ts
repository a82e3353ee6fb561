export const couriers = {
  free: 'Gratis ongkir',
  freeFrom: 'Pelanggan tidak membayar ongkir mulai dari minimum pesanan',
  minimum: 'Minimum pesanan',
  most: 'Maksimum yang Anda tanggung per pesanan',
  domestic: 'Kurir dalam negeri',
  international: 'Kurir internasional',
  noDomestic: 'Belum ada kurir dalam negeri',
  noInternational: 'Belum ada kurir internasional',
  estimate: 'Perkiraan lama pengiriman',
  noRates: 'Belum ada tarif pengiriman',
};
