import type { materials as Source } from '../en/materials';

export const materials: typeof Source = {
  addFile: 'Tambah file',
  addImage: 'Tambah gambar',
  addLink: 'Tambah link',
  addMaterialMarketing: 'Tambah materi pemasaran',
  editFile: 'Ubah file',
  editImage: 'Ubah gambar',
  editLink: 'Ubah link',
  editMaterialMarketing: 'Ubah materi pemasaran',
};
