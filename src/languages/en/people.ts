export const people = {
  customers: 'customers',
  deleteCustomer: ['Delete customer', 'and all their data?'],
  expiryMissing: 'Choose an expiry date',
  frozen: 'This customer is frozen',
  noTypes: 'No customer types yet. Add one on the Types tab of Contacts.',
  pointsUsed: 'Points used',
  ratingSettings: 'Rating topics',
};
