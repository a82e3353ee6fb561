import type { marketplaces as Source } from '../en/marketplaces';

export const marketplaces: typeof Source = {
  options: '更多平台操作',
  orders: '个订单',
  sync_order: '更新订单',
  sync_product: '更新商品',
  save_order: '保存多个订单',
  download_receipt: '下载单据',
  delete_trans_modal: '删除订单',
  delete_trans_all: '彻底删除订单',
  delete_trans_zemtak_only: '仅删除店铺销售记录',
  stateNew: '新订单',
  stateAccepted: '处理中',
  stateDelivered: '已发货',
  stateRemitted: '已完成',
  stateRejected: '已拒绝',
};
