export const finder = { order_need_process: 'Open orders' };
