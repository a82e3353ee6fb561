export const modNotification = {
  noNotifYet: 'No notifications yet',
  productLow: 'products running low',
  productOutOfStock: 'products out of stock',
  stockRemainRep: 'Stock report',
};
