/** What the tools of the text editor do. */
export const writing = {
  bold: 'Tebal',
  italic: 'Miring',
  underline: 'Garis bawah',
  insertUnorderedList: 'Daftar',
  insertOrderedList: 'Daftar bernomor',
};
