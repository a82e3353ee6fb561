/** Around the orders of the marketplaces: bringing them up to date, and picking many. */
export const marketplaceTools = {
  update: 'Perbarui',
  notDownloaded: 'pesanan gagal diunduh',
};
