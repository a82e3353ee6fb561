/** Around the orders of the marketplaces: bringing them up to date, and picking many. */
export const marketplaceTools = {
  update: 'Update',
  notDownloaded: "orders couldn't be downloaded",
};
