export const webShop = {
  background: 'Background',
  favicon: 'Favicon',
  homePage: 'Home page shows',
  look: 'Appearance',
};
