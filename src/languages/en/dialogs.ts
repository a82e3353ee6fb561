export const dialogs = {
  otpCode: 'One-time code',
  zoom_in: 'Zoom in',
  zoom_out: 'Zoom out',
  my_position: 'My position',
};
