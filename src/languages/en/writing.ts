/** What the tools of the text editor do. */
export const writing = {
  bold: 'Bold',
  italic: 'Italic',
  underline: 'Underline',
  keyboard: 'Show or hide the keyboard',
  insertUnorderedList: 'List',
  insertOrderedList: 'Numbered list',
};
