/** Toolbar labels of the rich text editor. */
export const writing = {
  bold: 'Bold',
  italic: 'Italic',
  underline: 'Underline',
  keyboard: 'Show or hide the keyboard',
  insertUnorderedList: 'List',
  insertOrderedList: 'Numbered list',
};
