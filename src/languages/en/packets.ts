export const packets = {
  apart: 'Total if bought separately',
};
