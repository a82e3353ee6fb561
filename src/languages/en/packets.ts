export const packets = {
  apart: 'What the products cost one by one',
};
