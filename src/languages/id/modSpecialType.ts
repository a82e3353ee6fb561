import type { modSpecialType as Source } from '../en/modSpecialType';

export const modSpecialType: typeof Source = {
  addFeatured: 'Tambah produk unggulan',
  addNewRelease: 'Tambah produk terbaru',
  addOutOfStock: 'Tambah produk habis',
  addPopular: 'Tambah produk populer',
  addPreOrder: 'Tambah produk pre-order',
  addRawMaterial: 'Tambah bahan baku',
  addSale: 'Tambah produk promo',
  material: 'Bahan baku',
  newrelease: 'Produk terbaru',
  outofstock: 'Stok habis',
  product: 'Produk',
  productInputFeatured: 'Cari produk yang ingin Anda unggulkan.',
  productInputNewRelease: 'Cari produk yang baru Anda jual.',
  productInputOutOfStock: 'Cari produk yang stoknya habis.',
  productInputPopular: 'Cari produk yang paling disukai pelanggan.',
  productInputPreOrder: 'Cari produk yang bisa dipesan lebih dulu.',
  productInputRawMaterial: 'Cari produk yang dipakai sebagai bahan baku.',
  productInputSale: 'Cari produk yang ingin Anda jadikan promo.',
  removed: 'Dihapus dari daftar ini',
  removeQuestion: ['Hapus ', ' dari daftar ini?'],
};
