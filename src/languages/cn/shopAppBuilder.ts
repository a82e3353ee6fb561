import type { shopAppBuilder as Source } from '../en/shopAppBuilder';

export const shopAppBuilder: typeof Source = {
  thumbnail: '画册封面图',
  highlightMenuEntry: '精选商品',
  bannerTitle: '横幅标题',
  bannerImages: '横幅图片',
  moreArticles: '篇更多文章',
  buttonColor: '标题栏和按钮',
  mainText: '主要文字',
  secondText: '次要文字',
  orders: '订单',
};
