export const people = {
  customers: 'customers',
  deleteCustomer: ['Delete the customer', 'and everything you know about them?'],
  frozen: 'This customer is frozen',
  pointsUsed: 'Points used',
  ratingSettings: 'What customers rate',
};
