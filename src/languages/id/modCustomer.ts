import type { modCustomer as Source } from '../en/modCustomer';

export const modCustomer: typeof Source = {
  expiryDate: 'Tanggal kedaluwarsa',
};
