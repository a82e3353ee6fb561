export const payments = {
  cash: 'Tunai',
  noPartnerStores: 'Belum ada toko yang bergabung lewat link Anda. Bagikan dan dapatkan komisinya.',
  partnerStores: 'Toko yang bergabung lewat Anda',
  shareLink: 'Bagikan link Anda',
};
