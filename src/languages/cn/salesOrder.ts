import type { salesOrder as Source } from '../en/salesOrder';

export const salesOrder: typeof Source = {
  cancel: '取消此订单',
  cancelQuestion: '取消此订单？顾客将不会收到商品。',
  completeReturnQuestion: '货品已退回门店吗？完成后退货单将无法再修改。',
  discountCode: '折扣码',
  firstOrdered: '原订购',
  franchiseStep: '等待特许方处理',
  franchiseStepText: '此订单是贵店与特许方之间的交易，特许方发货后才能继续。',
  invoiceNotes: '发票备注',
  noRates: '暂无快递可配送此订单，请检查收货地址。',
  qtyOfEach: '每件商品的数量',
  servedBy: '服务人员',
  shippingCost: '运费',
  addFile: '添加文件',
  pay: '收款',
  print: '打印',
  sendMessage: '发送消息',
};
