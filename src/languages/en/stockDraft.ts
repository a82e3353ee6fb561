export const stockDraft = {
  addFromList: 'Product list',
  barcode: 'Barcode',
  cameraRefused: 'Allow the camera in the settings of your device, or type the barcode.',
  cancel: 'Cancel document',
  cancelQuestion: 'Cancel this document? It can no longer be changed then.',
  oldestFirst: 'Take the oldest stock first (FIFO)',
  post: 'Post',
  postQuestion: 'Post this document? The stock changes at once, and the document can no longer be edited.',
  scan: 'Scan',
  scanWithCamera: 'Scan with the camera',
  toProfitLoss: 'Record in the profit and loss report',
  unit: 'Unit',
};
