export const productDetail = {
  isComing: 'Not published yet',
  isOut: 'Already published',
  labels: 'Labels',
};
