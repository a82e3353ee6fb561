export const payments = {
  cash: 'Cash',
  noPartnerStores: 'No store has joined through your link yet. Share it and earn a commission.',
  partnerStores: 'Stores that joined through you',
  shareLink: 'Share your link',
};
