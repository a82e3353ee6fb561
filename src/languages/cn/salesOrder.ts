import type { salesOrder as Source } from '../en/salesOrder';

export const salesOrder: typeof Source = {
  cancel: '取消此订单',
  cancelQuestion: '取消此订单？顾客将不会收到商品。',
  completeReturnQuestion: '货品已退回店铺吗？完成后退货单将无法再修改。',
  discountCode: '优惠码',
  firstOrdered: '原订单',
  franchiseStep: '等待加盟总部处理',
  franchiseStepText: '此订单是您的店铺与加盟总部之间的交易，加盟总部发货后才能继续。',
  invoiceNotes: '发票备注',
  noRates: '暂无快递可配送此订单，请检查收货地址。',
  qtyOfEach: '每件商品的数量',
  servedBy: '服务人员',
  shippingCost: '运费',
  addFile: '添加文件',
  pay: '收款',
  print: '打印',
  sendMessage: '发送消息',
  totalAfter: '已计入折扣、税费和运费',
};
