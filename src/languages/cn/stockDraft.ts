export const stockDraft = {
  addFromList: '商品列表',
  barcode: '条码',
  cancel: '取消单据',
  cancelQuestion: '取消此单据？之后将无法再修改。',
  oldestFirst: '先取最早的库存（先进先出）',
  onlyTracked: '库存单据只包含已开启“记录库存”的商品。您可以在该商品中开启。',
  post: '过账',
  postQuestion: '过账此单据？库存会立即变化，之后单据将无法再修改。',
  scan: '扫描',
  toProfitLoss: '记入损益表',
  unit: '单位',
  units: '件',
};
