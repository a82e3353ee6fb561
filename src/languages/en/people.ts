export const people = {
  customers: 'customers',
  deleteCustomer: ['Delete the customer', 'and everything you know about them?'],
  expiryMissing: 'Choose the day on which the customer expires',
  frozen: 'This customer is frozen',
  pointsUsed: 'Points used',
  ratingSettings: 'What customers rate',
};
