export const shopAppBuilder = {
  thumbnail: 'Lookbook Thumbnail',
  highlightMenuEntry: 'Sorotan produk',
  bannerTitle: 'Judul banner',
  bannerImages: 'Gambar banner',
  moreArticles: 'artikel lainnya',
  buttonColor: 'Header dan tombol',
  mainText: 'Teks utama',
  secondText: 'Teks sekunder',
  orders: 'Pesanan',
  addFirst: 'Tambahkan dulu di Mobile Store 2.0.',
  addTaggedFirst: 'Tambahkan dulu artikel dengan tag di Toko online.',
  noLookbookGroup: 'Belum ada grup. Tambahkan di tab Lookbook pada halaman Produk spesial.',
};
