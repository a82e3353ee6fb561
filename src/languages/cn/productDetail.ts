export const productDetail = {
  isComing: '尚未上架',
  isOut: '已上架',
  labels: '标签',
};
