import type { inputs as Source } from '../en/inputs';

export const inputs: typeof Source = {
  increase: '增加',
  decrease: '减少',
  show_text: '显示文字',
  hide_text: '隐藏文字',
};
