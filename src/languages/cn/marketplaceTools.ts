/** Around the orders of the marketplaces: bringing them up to date, and picking many. */
export const marketplaceTools = {
  update: '更新',
  notDownloaded: '个订单下载失败',
};
