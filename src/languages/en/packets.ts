export const packets = {
  apart: 'Total if bought separately',
  none: 'No packages found. You can add them under Products.',
};
