export const foodPrice = {
  newProducts: 'Produk baru',
  copyTo: 'Salin semua ke',
  removeQuestion: ['Hapus dari daftar harga ', '?'],
  removed: ['dihapus dari daftar harga ', ''],
};
