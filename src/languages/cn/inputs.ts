export const inputs = {
  increase: '增加',
  decrease: '减少',
  show_text: '显示文字',
  hide_text: '隐藏文字',
  seconds: '秒',
  choose_date: '选择日期',
  next_period: '下一时段',
  previous_period: '上一时段',
  emailExample: 'name@example.com',
  storeEmailExample: '例如：hello@yourstore.com',
};
