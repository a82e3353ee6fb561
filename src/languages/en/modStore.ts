export const modStore = {
  businessEntity: 'Business entity',
  personal: 'Personal',
};
