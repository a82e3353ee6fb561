export const modPurchase = {
  attachment: 'Attachments',
  notFoundOpenOrder: ['Order', 'was not found'],
  totalBilled: 'Total bill',
  orderDate: 'Order date',
};
