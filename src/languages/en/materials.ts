export const materials = {
  addFile: 'Add file',
  addImage: 'Add image',
  addLink: 'Add link',
  addMaterialMarketing: 'Add marketing material',
  editFile: 'Edit file',
  editImage: 'Edit image',
  editLink: 'Edit link',
  editMaterialMarketing: 'Edit marketing material',
};
