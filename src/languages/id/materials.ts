export const materials = {
  addFile: 'Tambah file',
  addImage: 'Tambah gambar',
  addLink: 'Tambah link',
  addMaterialMarketing: 'Tambah materi pemasaran',
  editFile: 'Ubah file',
  editImage: 'Ubah gambar',
  editLink: 'Ubah link',
  editMaterialMarketing: 'Ubah materi pemasaran',
};
