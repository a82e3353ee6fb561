export const modCustomer = {
  expiryDate: '到期日',
  depositBalance: '储值余额',
  expired: '已过期',
  expirySoon: '即将到期',
  otherExpirySoon: '其他储值',
  redeemDate: '使用日期',
  redeemDeposit: '已用储值',
};
