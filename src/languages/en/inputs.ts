export const inputs = {
  increase: 'Increase',
  decrease: 'Decrease',
  show_text: 'Show the text',
  hide_text: 'Hide the text',
};
