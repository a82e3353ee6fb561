import type { productDetail as Source } from '../en/productDetail';

export const productDetail: typeof Source = {
  isComing: 'belum terbit',
  isOut: 'sudah terbit',
  labels: 'Label',
};
