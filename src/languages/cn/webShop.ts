export const webShop = {
  background: '背景',
  favicon: '网站图标',
  homePage: '首页显示',
  look: '外观',
};
