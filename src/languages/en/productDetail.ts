export const productDetail = {
  isComing: 'not out yet',
  isOut: 'out',
  labels: 'Labels',
};
