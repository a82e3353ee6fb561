export const modNotification = {
  noNotifYet: '暂无通知',
  productLow: '个商品库存偏低',
  productOutOfStock: '个商品缺货',
  stockRemainRep: '库存报表',
};
