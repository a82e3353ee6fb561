export const couriers = {
  free: 'Free shipping',
  freeFrom: 'Free shipping with a minimum order',
  minimum: 'Minimum order',
  most: 'Maximum shipping subsidy per order',
  domestic: 'Domestic couriers',
  international: 'International couriers',
  noDomestic: 'No domestic couriers yet',
  noInternational: 'No international couriers yet',
  estimate: 'Estimated delivery time',
  noRates: 'No shipping rates yet',
};
