export const people = {
  customers: 'customers',
  deleteCustomer: ['Delete customer', 'and all their data?'],
  expiryMissing: 'Choose an expiry date',
  frozen: 'This customer is frozen',
  pointsUsed: 'Points used',
  ratingSettings: 'Rating topics',
};
