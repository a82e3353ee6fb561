import type { modProfile as Source } from '../en/modProfile';

export const modProfile: typeof Source = {
  ktpPhoto: '身份证照片',
  npwpPhoto: '税卡照片',
};
