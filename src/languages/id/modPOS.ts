import type { modPOS as Source } from '../en/modPOS';

export const modPOS: typeof Source = {
  appliedAddingP: 'Harga baru dihitung dari harga normal.',
  changePrice: 'Ubah harga',
  markdownPrice: 'Turunkan harga',
  markupPrice: 'Naikkan harga',
  normalPrice: 'Harga normal',
  pricePreset: 'Atur harga',
  receiptNoteDesc: 'Teks ini akan tercetak di struk POS Anda.',
  sellPriceLimitMinim: 'Harga jual paling rendah',
  setProdSelling:
    'Atur harga jual produk untuk setiap layanan pesan antar. Harganya boleh berbeda dengan harga di toko.',
  successDeleteOnly: 'berhasil dihapus',
  successUpdateOnly: 'berhasil diperbarui',
  titleEmailDesc: 'Judul struk yang dikirim lewat email',
  titleNoteDesc: 'Tercetak di bagian bawah struk',
  titleReceiptDesc: 'Tercetak di bagian atas struk',
};
