export const modProfile = {
  ktpPhoto: 'Photo of your KTP',
  npwpPhoto: 'Photo of your NPWP',
};
