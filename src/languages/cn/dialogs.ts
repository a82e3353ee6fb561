import type { dialogs as Source } from '../en/dialogs';

export const dialogs: typeof Source = {
  otpCode: '验证码',
  my_position: '我的位置',
};
