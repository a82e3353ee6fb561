import type { dialogs as Source } from '../en/dialogs';

export const dialogs: typeof Source = {
  otpCode: '验证码',
  zoom_in: '放大',
  zoom_out: '缩小',
  my_position: '我的位置',
};
