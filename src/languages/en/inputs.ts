export const inputs = {
  increase: 'Increase',
  decrease: 'Decrease',
  show_text: 'Show text',
  hide_text: 'Hide text',
  seconds: 'Seconds',
  choose_date: 'Choose a date',
  next_period: 'Next period',
  previous_period: 'Previous period',
  emailExample: 'name@example.com',
  storeEmailExample: 'e.g. hello@yourstore.com',
};
