export const inputs = {
  increase: 'Increase',
  decrease: 'Decrease',
  show_text: 'Show the text',
  hide_text: 'Hide the text',
  seconds: 'Seconds',
  choose_date: 'Choose a date',
  next_period: 'Next period',
  previous_period: 'Previous period',
};
