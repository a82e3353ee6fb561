/** Menu entries, pages and tabs that list many of a kind. */
export const sections = {
  brands: 'Brands',
  categories: 'Categories',
  customers: 'Customers',
  discounts: 'Discounts',
  payments: 'Payments',
  products: 'Products',
  suppliers: 'Suppliers',
  types: 'Types',
  variants: 'Variants',
};
