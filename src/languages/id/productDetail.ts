export const productDetail = {
  isComing: 'Belum terbit',
  isOut: 'Sudah terbit',
  labels: 'Label',
};
