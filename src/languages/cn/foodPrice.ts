export const foodPrice = {
  newProducts: '新商品',
  copyTo: '全部复制到',
  removeQuestion: ['从 ', ' 价格表中移除？'],
  removed: ['已从 ', ' 价格表中移除'],
};
