export const sections = {
  brands: 'Merek',
  categories: 'Kategori',
  customers: 'Pelanggan',
  discounts: 'Diskon',
  payments: 'Pembayaran',
  products: 'Produk',
  suppliers: 'Supplier',
  types: 'Tipe',
  variants: 'Varian',
};
