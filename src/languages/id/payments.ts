import type { payments as Source } from '../en/payments';

export const payments: typeof Source = {
  cash: 'Tunai',
  noPartnerStores: 'Belum ada toko yang bergabung lewat tautan Anda. Bagikan dan dapatkan komisinya.',
  partnerStores: 'Toko yang bergabung lewat Anda',
  shareLink: 'Bagikan tautan Anda',
};
