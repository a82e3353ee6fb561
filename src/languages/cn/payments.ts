export const payments = {
  cash: '现金',
  noPartnerStores: '还没有店铺通过您的链接加入。分享链接，赚取佣金。',
  partnerStores: '通过您加入的店铺',
  shareLink: '分享您的链接',
};
