/** What the tools of the text editor do. */
export const writing = {
  bold: 'Bold',
  italic: 'Italic',
  underline: 'Underline',
  insertUnorderedList: 'List',
  insertOrderedList: 'Numbered list',
};
