export const writing = {
  bold: 'Tebal',
  italic: 'Miring',
  underline: 'Garis bawah',
  keyboard: 'Tampilkan atau sembunyikan keyboard',
  insertUnorderedList: 'Daftar',
  insertOrderedList: 'Daftar bernomor',
};
