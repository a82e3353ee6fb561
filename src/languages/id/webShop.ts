import type { webShop as Source } from '../en/webShop';

export const webShop: typeof Source = {
  background: 'Latar belakang',
  favicon: 'Favicon',
  homePage: 'Halaman depan menampilkan',
  look: 'Tampilan',
};
