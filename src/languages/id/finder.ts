export const finder = { order_need_process: 'Perlu diproses' };
