export const dialogs = {
  otpCode: '验证码',
  my_position: '我的位置',
};
