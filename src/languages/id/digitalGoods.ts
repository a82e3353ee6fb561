export const digitalGoods = {
  bankAndProof: 'Pilih bank dan tambahkan bukti pembayaran',
  belowZero: 'Potongan harga melebihi harga modal',
  billedTo: 'Kepada',
  unanswered:
    'Kami tidak menerima jawaban. Permintaan Anda mungkin sudah masuk, jadi periksa dulu sebelum mencoba lagi.',
};
