export const modCustomer = {
  expiryDate: 'Expiry date',
};
