export const modStore = {
  businessEntity: 'Badan usaha',
  personal: 'Perorangan',
  noOtherStore: 'Anda belum punya toko lain. Tambahkan di menu Toko Anda.',
};
