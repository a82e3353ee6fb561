export const modCustomer = {
  expiryDate: 'Tanggal kedaluwarsa',
  depositBalance: 'Saldo deposit',
  expired: 'Hangus',
  expirySoon: 'Segera hangus',
  otherExpirySoon: 'Deposit lainnya',
  redeemDate: 'Tanggal dipakai',
  redeemDeposit: 'Deposit dipakai',
};
