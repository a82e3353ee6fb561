export const materials = {
  addFile: '添加文件',
  addImage: '添加图片',
  addLink: '添加链接',
  addMaterialMarketing: '添加营销资料',
  editFile: '编辑文件',
  editImage: '编辑图片',
  editLink: '编辑链接',
  editMaterialMarketing: '编辑营销资料',
};
