export const stockDraft = {
  addFromList: 'Product list',
  barcode: 'Barcode',
  cancel: 'Cancel document',
  cancelQuestion: 'Cancel this document? It can no longer be changed then.',
  oldestFirst: 'Take the oldest stock first (FIFO)',
  post: 'Post',
  postQuestion: 'Post this document? The stock changes at once, and the document can no longer be edited.',
  scan: 'Scan',
  toProfitLoss: 'Record in the profit and loss report',
  unit: 'Unit',
  units: 'units',
};
