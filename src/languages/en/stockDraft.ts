export const stockDraft = {
  addFromList: 'Product list',
  barcode: 'Barcode',
  cancel: 'Cancel document',
  cancelQuestion: "Cancel this document? This can't be undone.",
  oldestFirst: 'Use oldest stock first (FIFO)',
  onlyTracked: 'Stock documents only list products with "Track stock" on. You can turn it on in the product.',
  post: 'Post',
  postQuestion: "Post this document? Stock is updated right away. This can't be undone.",
  scan: 'Scan',
  toProfitLoss: 'Record in the profit and loss report',
  unit: 'Unit',
  units: 'units',
};
