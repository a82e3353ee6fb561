export const foodPrice = {
  newProducts: '新商品',
  copyTo: '全部复制到',
};
