import type { productDetail as Source } from '../en/productDetail';

export const productDetail: typeof Source = {
  isComing: 'Belum terbit',
  isOut: 'Sudah terbit',
  labels: 'Label',
};
