import type { productDetail as Source } from '../en/productDetail';

export const productDetail: typeof Source = {
  isComing: '尚未上架',
  isOut: '已上架',
  labels: '标签',
};
