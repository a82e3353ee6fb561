import type { headings as Source } from '../en/headings';

export const headings: typeof Source = {
  addBrand: 'Tambah merek',
  addIngredient: 'Tambah bahan',
  addNote: 'Tambah catatan',
  addSerial: 'Tambah nomor seri',
  addSpecification: 'Tambah spesifikasi',
  addUnit: 'Tambah satuan',
  addVariant: 'Tambah varian',
  buyPriceHistory: 'Riwayat harga beli',
  connectProduct: 'Hubungkan produk',
  editBrand: 'Ubah merek',
  editNote: 'Ubah catatan',
  editProduct: 'Ubah produk',
  editSerial: 'Ubah nomor seri',
  editSpecification: 'Ubah spesifikasi',
  editUnit: 'Ubah satuan',
  findProduct: 'Cari produk',
  printOrders: 'Cetak pesanan',
  setVariants: 'Atur varian',
  syncOrders: 'Perbarui pesanan',
  syncProducts: 'Perbarui produk',
};
