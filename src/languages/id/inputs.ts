export const inputs = {
  increase: 'Tambah',
  decrease: 'Kurangi',
  show_text: 'Tampilkan teks',
  hide_text: 'Sembunyikan teks',
  seconds: 'Detik',
  choose_date: 'Pilih tanggal',
  next_period: 'Periode berikutnya',
  previous_period: 'Periode sebelumnya',
  emailExample: 'nama@email.com',
  storeEmailExample: 'Contoh: halo@tokoanda.com',
};
