export const purchases = {
  cancel: 'Cancel this purchase',
  cancelQuestion: 'Cancel this purchase? It can no longer be changed then.',
  cancelReturn: 'Cancel this return',
  cancelReturnQuestion: 'Cancel this return? It can no longer be changed then.',
  complete: 'Complete',
  completeQuestion: 'Complete this purchase? It can no longer be changed then.',
  completeReturnQuestion:
    'Have the goods gone back to the supplier? The return can no longer be changed then.',
  fromFranchisor: 'Send to the franchisor',
  fromFranchisorQuestion: 'Send this purchase to your franchisor as an order?',
  goodsReceived: 'Goods received',
  pay: 'Pay',
  receive: 'Receive the goods',
  withoutPictures: 'PDF without product pictures',
  withPictures: 'PDF with product pictures',
};
