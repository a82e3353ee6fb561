export const modProfile = {
  ktpPhoto: 'Foto KTP',
  npwpPhoto: 'Foto NPWP',
};
