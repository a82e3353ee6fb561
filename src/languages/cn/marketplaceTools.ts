export const marketplaceTools = {
  update: '更新',
  notDownloaded: '个订单下载失败',
  reason: '原因',
  closedUntil: '店铺关闭至',
  closedNote: '给买家的备注（选填）',
  printLabel: '打印面单',
  labelAlone: '仅面单',
  labelWithProducts: '面单及商品清单',
  wantsToCancel: '买家想取消此订单。',
  agreeToCancel: '同意取消',
  agreeQuestion: '按买家的要求取消此订单？',
};
