export const dialogs = {
  otpCode: 'One-time code',
  my_position: 'My position',
};
