export const couriers = {
  free: 'Gratis ongkir',
  freeFrom: 'Gratis ongkir dengan minimal belanja',
  minimum: 'Minimal belanja',
  most: 'Maksimal subsidi ongkir per pesanan',
  domestic: 'Kurir dalam negeri',
  international: 'Kurir internasional',
  noDomestic: 'Belum ada kurir dalam negeri',
  noInternational: 'Belum ada kurir internasional',
  estimate: 'Perkiraan lama pengiriman',
  noRates: 'Belum ada tarif pengiriman',
};
