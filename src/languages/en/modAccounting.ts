export const modAccounting = {
  availableWeb: 'Available on the web',
};
