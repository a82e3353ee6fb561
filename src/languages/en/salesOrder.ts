export const salesOrder = {
  cancel: 'Cancel this order',
  cancelQuestion: "Cancel this order? It won't be delivered.",
  completeReturnQuestion: "Have you received the returned goods? This can't be undone.",
  discountCode: 'Discount code',
  firstOrdered: 'Original order',
  franchiseStep: 'Waiting for your franchisor',
  franchiseStepText:
    'This order is between your store and your franchisor. You can continue once the franchisor has shipped the goods.',
  invoiceNotes: 'Invoice notes',
  noRates: 'No courier is available for this order. Check the shipping address.',
  qtyOfEach: 'For each product',
  servedBy: 'Served by',
  shippingCost: 'Shipping cost',
  addFile: 'Add a file',
  pay: 'Payment',
  print: 'Print',
  sendMessage: 'Send message',
};
