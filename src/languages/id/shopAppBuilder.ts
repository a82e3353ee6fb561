import type { shopAppBuilder as Source } from '../en/shopAppBuilder';

export const shopAppBuilder: typeof Source = {
  thumbnail: 'Lookbook Thumbnail',
  highlightMenuEntry: 'Sorotan produk',
  bannerTitle: 'Judul banner',
  bannerImages: 'Gambar banner',
  moreArticles: 'artikel lainnya',
  buttonColor: 'Header dan tombol',
  mainText: 'Teks utama',
  secondText: 'Teks sekunder',
  orders: 'Pesanan',
};
