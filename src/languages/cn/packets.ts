export const packets = {
  apart: '产品单独购买的价格',
};
