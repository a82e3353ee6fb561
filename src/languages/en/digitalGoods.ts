export const digitalGoods = {
  bankAndProof: 'Choose the bank and add your proof of payment',
  belowZero: 'The markdown is larger than the cost price',
  billedTo: 'Billed to',
  unanswered:
    "We didn't get an answer. Your request may have arrived all the same, so check before you try again.",
};
