export const packets = {
  apart: 'Harga produk bila dibeli satuan',
  none: 'Paket tidak ditemukan. Anda bisa menambahkannya di menu Produk.',
  quantities: 'Atur jumlahnya setelah disimpan, di tab Isi paket',
};
