export const modAccounting = {
  availableWeb: 'Tersedia di web',
};
