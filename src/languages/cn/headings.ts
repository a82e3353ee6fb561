import type { headings as Source } from '../en/headings';

export const headings: typeof Source = {
  addBrand: '添加品牌',
  addIngredient: '添加原料',
  addNote: '添加备注',
  addSerial: '添加序列号',
  addSpecification: '添加规格参数',
  addUnit: '添加单位',
  addVariant: '添加规格',
  buyPriceHistory: '进价记录',
  connectProduct: '关联商品',
  editBrand: '编辑品牌',
  editNote: '编辑备注',
  editProduct: '编辑商品',
  editSerial: '编辑序列号',
  editSpecification: '编辑规格参数',
  editUnit: '编辑单位',
  findProduct: '查找商品',
  printOrders: '打印订单',
  setVariants: '设置规格',
  syncOrders: '更新订单',
  syncProducts: '更新商品',
};
