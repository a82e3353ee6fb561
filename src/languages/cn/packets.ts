export const packets = {
  apart: '单独购买的总价',
  none: '没有找到套餐。您可以在“商品”中添加。',
  quantities: '保存后，在套餐的“内容”页中设置数量',
};
