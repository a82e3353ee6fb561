import type { modProfile as Source } from '../en/modProfile';

export const modProfile: typeof Source = {
  ktpPhoto: 'Foto KTP',
  npwpPhoto: 'Foto NPWP',
};
