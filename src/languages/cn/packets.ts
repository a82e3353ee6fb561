export const packets = {
  apart: '产品单独购买的价格',
  none: '没有找到套餐。您可以在“商品”中添加。',
};
