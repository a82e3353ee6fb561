export const packets = {
  apart: '单独购买的总价',
  none: '没有找到套餐。您可以在“商品”中添加。',
};
