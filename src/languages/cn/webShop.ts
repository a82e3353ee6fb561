import type { webShop as Source } from '../en/webShop';

export const webShop: typeof Source = {
  background: '背景',
  favicon: '网站图标',
  homePage: '首页显示',
  look: '外观',
};
