export const modAccounting = {
  availableWeb: '仅在网页版提供',
};
