import type { payments as Source } from '../en/payments';

export const payments: typeof Source = {
  cash: 'Tunai',
  noPartnerStores: 'Belum ada toko yang bergabung lewat link Anda. Bagikan dan dapatkan komisinya.',
  partnerStores: 'Toko yang bergabung lewat Anda',
  shareLink: 'Bagikan link Anda',
};
