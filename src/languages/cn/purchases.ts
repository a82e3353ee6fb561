import type { purchases as Source } from '../en/purchases';

export const purchases: typeof Source = {
  cancel: '取消此采购',
  cancelQuestion: '取消此采购？取消后将无法再修改。',
  cancelReturn: '取消此退货',
  cancelReturnQuestion: '取消此退货？取消后将无法再修改。',
  complete: '完成',
  completeQuestion: '完成此采购？完成后将无法再修改。',
  completeReturnQuestion: '货品已退回供应商吗？完成后退货单将无法再修改。',
  fromFranchisor: '发送给加盟总部',
  fromFranchisorQuestion: '将此采购作为订单发送给加盟总部？',
  goodsReceipt: '收货单',
  goodsReceived: '收货',
  pay: '付款',
  receive: '收货登记',
  withoutPictures: '不含商品图片的 PDF',
  withPictures: '含商品图片的 PDF',
};
