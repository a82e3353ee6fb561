export const webShop = {
  background: 'Latar belakang',
  favicon: 'Favicon',
  homePage: 'Halaman depan menampilkan',
  look: 'Tampilan',
};
