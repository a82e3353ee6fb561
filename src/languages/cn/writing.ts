export const writing = {
  bold: '粗体',
  italic: '斜体',
  underline: '下划线',
  keyboard: '显示或隐藏键盘',
  insertUnorderedList: '列表',
  insertOrderedList: '编号列表',
};
