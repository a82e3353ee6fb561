import type { shopAppBuilder as Source } from '../en/shopAppBuilder';

export const shopAppBuilder: typeof Source = {
  thumbnail: 'Thumbnail lookbook',
  bannerTitle: 'Judul banner',
  bannerImages: 'Gambar banner',
};
