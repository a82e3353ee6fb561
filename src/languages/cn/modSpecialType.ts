import type { modSpecialType as Source } from '../en/modSpecialType';

export const modSpecialType: typeof Source = {
  addFeatured: '添加推荐商品',
  addNewRelease: '添加新品',
  addOutOfStock: '添加缺货商品',
  addPopular: '添加热门商品',
  addPreOrder: '添加预售商品',
  addRawMaterial: '添加原料',
  addSale: '添加特价商品',
  material: '原料',
  newrelease: '新品',
  outofstock: '缺货',
  product: '商品',
  productInputFeatured: '搜索您要推荐的商品。',
  productInputNewRelease: '搜索您刚推出的商品。',
  productInputOutOfStock: '搜索您要标记为缺货的商品。',
  productInputPopular: '搜索最受顾客欢迎的商品。',
  productInputPreOrder: '搜索可以提前预订的商品。',
  productInputRawMaterial: '搜索用作原料的商品。',
  productInputSale: '搜索您要特价销售的商品。',
  removed: '已从此列表中移除',
  removeQuestion: ['将 ', ' 从此列表中移除？'],
};
