export const foodPrice = {
  newProducts: 'New products',
  copyTo: 'Copy all to',
  removeQuestion: ['Remove from the ', ' price list?'],
  removed: ['removed from the ', ' price list'],
};
