export const couriers = {
  free: 'Free shipping',
  freeFrom: 'Customers pay no shipping from a minimum order',
  minimum: 'Minimum order',
  most: 'Most that you pay per order',
  domestic: 'Couriers in Indonesia',
  international: 'International couriers',
  noDomestic: 'No couriers in Indonesia yet',
  noInternational: 'No international couriers yet',
  estimate: 'Estimated delivery time',
  noRates: 'No shipping rates yet',
};
