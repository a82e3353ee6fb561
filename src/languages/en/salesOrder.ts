export const salesOrder = {
  cancel: 'Cancel this order',
  cancelQuestion: 'Cancel this order? Its customer will no longer get it.',
  completeReturnQuestion: 'Have the goods come back? The return can no longer be changed then.',
  discountCode: 'Discount code',
  firstOrdered: 'First ordered',
  franchiseStep: 'Your franchisor is next',
  franchiseStepText:
    'This order is between your store and your franchisor. It can move on once the franchisor has sent the goods.',
  invoiceNotes: 'Notes on the invoice',
  noRates: 'No courier can bring this order yet. Check its shipping address.',
  servedBy: 'Served by',
  shippingCost: 'Shipping cost',
  addFile: 'Add a file',
  pay: 'Payment',
  print: 'Print',
};
