import type { sections as Source } from '../en/sections';

export const sections: typeof Source = {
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
