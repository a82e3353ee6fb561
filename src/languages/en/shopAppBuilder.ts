export const shopAppBuilder = {
  thumbnail: 'Lookbook Thumbnail',
  highlightMenuEntry: 'Highlight Product',
  bannerTitle: 'Banner title',
  bannerImages: 'Banner images',
  moreArticles: 'more articles',
  buttonColor: 'Header and buttons',
  mainText: 'Main text',
  secondText: 'Secondary text',
  orders: 'Orders',
};
