import type { modSite as Source } from '../en/modSite';

export const modSite: typeof Source = {
  activUniqC: 'Aktifkan kode unik',
  alias: 'Nama tampilan',
  bankAccNo: 'Nomor rekening',
  bannerImg: 'Gambar banner',
  bannerWithLink: 'Buka link saat diketuk',
  branchCode: 'Kode cabang',
  chooseTag: 'Pilih tag',
  extURL: 'Link eksternal',
  extUrlExample: 'Contoh: https://www.example.com',
  linkTitle: 'Judul',
  linkType: 'Jenis link',
  payInstruct: 'Petunjuk pembayaran',
  payMethod: 'Metode pembayaran',
  paypalName: 'Nama pengguna PayPal',
  paypalPass: 'Kata sandi PayPal',
  pleaseCheckPay: 'Coba dulu pembayarannya sebelum mengaktifkan ini.',
  prodMode: 'Pembayaran sungguhan',
  tag: 'Tag',
  webPage: 'Halaman web',
  whichCity: 'Berlaku di kota mana?',
};
