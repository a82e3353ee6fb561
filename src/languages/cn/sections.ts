export const sections = {
  brands: '品牌',
  categories: '分类',
  customers: '顾客',
  discounts: '折扣',
  payments: '付款',
  products: '商品',
  suppliers: '供应商',
  types: '类型',
  variants: '规格',
};
