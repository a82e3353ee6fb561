export const modCustomer = {
  expiryDate: 'Expiry date',
  depositBalance: 'Deposit balance',
  expired: 'Expired',
  expirySoon: 'Expiring soon',
  otherExpirySoon: 'Other deposits',
  redeemDate: 'Date used',
  redeemDeposit: 'Deposit used',
};
