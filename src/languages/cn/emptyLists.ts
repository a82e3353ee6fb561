import type { emptyLists as Source } from '../en/emptyLists';

export const emptyLists: typeof Source = {
  openOrders: '没有未完成的订单',
  completedOrders: '没有已完成的订单',
  cancelledOrders: '没有已取消的订单',
  openPurchases: '没有未完成的采购',
  completedPurchases: '没有已完成的采购',
  cancelledPurchases: '没有已取消的采购',
  returns: '暂无退货',
  cashEntries: '没有收入或支出',
  transactionTypes: '暂无交易类型',
  customerTypes: '暂无顾客类型',
  vouchers: '暂无优惠券',
  salesDiscounts: '暂无销售折扣',
  incoming: '暂无入库',
  outgoing: '暂无出库',
  production: '暂无生产',
  opname: '暂无盘点',
  outstanding: '没有待收库存',
  movement: '没有库存变动',
};
