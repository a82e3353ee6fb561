export const foodPrice = {
  newProducts: 'Produk baru',
  copyTo: 'Salin semua ke',
};
