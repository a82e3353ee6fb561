export const foodPrice = {
  newProducts: 'New products',
  copyTo: 'Copy all to',
};
