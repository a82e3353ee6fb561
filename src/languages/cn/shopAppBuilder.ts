export const shopAppBuilder = {
  thumbnail: '画册封面图',
  highlightMenuEntry: '精选商品',
  bannerTitle: '横幅标题',
  bannerImages: '横幅图片',
  moreArticles: '篇更多文章',
  buttonColor: '标题栏和按钮',
  mainText: '主要文字',
  secondText: '次要文字',
  orders: '订单',
  addFirst: '请先在“移动商店 2.0”中添加。',
  addTaggedFirst: '请先在“网店”中添加带标签的文章。',
  noLookbookGroup: '暂无分组，请在“特别商品”的“画册”标签页中添加。',
};
