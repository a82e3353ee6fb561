export const packets = {
  apart: 'Harga produk bila dibeli satuan',
};
