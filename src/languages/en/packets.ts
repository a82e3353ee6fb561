export const packets = {
  apart: 'Total if bought separately',
  none: 'No packages found. You can add them under Products.',
  quantities: "Set the quantities after saving, on the package's Contents tab",
};
