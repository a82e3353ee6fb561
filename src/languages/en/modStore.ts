export const modStore = {
  businessEntity: 'Business entity',
  personal: 'Personal',
  noOtherStore: 'You have no other store yet. Add one under Your stores.',
};
