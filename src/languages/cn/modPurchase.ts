export const modPurchase = {
  attachment: '附件',
  notFoundOpenOrder: ['订单', '没有找到'],
  totalBilled: '账单总额',
  orderDate: '订单日期',
};
