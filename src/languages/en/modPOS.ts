export const modPOS = {
  appliedAddingP: 'The new price is worked out from the normal price.',
  changePrice: 'Change price',
  markdownPrice: 'Lower price',
  markupPrice: 'Raise price',
  normalPrice: 'Normal price',
  pricePreset: 'Set price',
  receiptNoteDesc: 'These texts are printed on your POS receipts.',
  sellPriceLimitMinim: 'The lowest selling price is',
  setProdSelling:
    'Set the selling price of your products for each food delivery service. It may differ from the price in your store.',
  successDeleteOnly: 'deleted',
  successUpdateOnly: 'updated',
  titleEmailDesc: 'Title of the receipt sent by e-mail',
  titleNoteDesc: 'Printed at the bottom of the receipt',
  titleReceiptDesc: 'Printed at the top of the receipt',
};
