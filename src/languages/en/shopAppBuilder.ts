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
  addFirst: 'Add one in Mobile Store 2.0 first.',
  addTaggedFirst: 'Add an article with a tag in the Online store first.',
  noLookbookGroup: 'No groups yet. Add one on the Lookbook tab of Special products.',
};
