export const finder = { order_need_process: '待处理订单' };
