export const shopAppBuilder = {
  thumbnail: 'Lookbook Thumbnail',
  bannerTitle: 'Banner title',
  bannerImages: 'Banner images',
  moreArticles: 'more articles',
};
