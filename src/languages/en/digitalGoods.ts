export const digitalGoods = {
  bankAndProof: 'Choose the bank and add your proof of payment',
  belowZero: 'The markdown is larger than the cost price',
  billedTo: 'Billed to',
  unanswered: 'No response. Your request may still have gone through, so check before you try again.',
};
