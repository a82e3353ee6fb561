import type { modCustomer as Source } from '../en/modCustomer';

export const modCustomer: typeof Source = {
  expiryDate: 'Tanggal kedaluwarsa',
  depositBalance: 'Saldo deposit',
  expired: 'Hangus',
  expirySoon: 'Segera hangus',
  otherExpirySoon: 'Deposit lainnya',
  redeemDate: 'Tanggal dipakai',
  redeemDeposit: 'Deposit dipakai',
};
